export const BottomDrawerContentTestID = {
  WHAT_3_WORDS_ITEM: 'what-3-words',
  DETAILED_DESCRIPTION_HTML: 'detailed-description',
  WORKING_HOURS_TABLE: 'working-hours',
  ZONES_LIST: 'zones',
  ADDITIONAL_DESCRIPTION_HTML: 'additional-description',
  IMAGES_GALLERY: 'images',
} as const;
