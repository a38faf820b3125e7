import { memo, type RefObject } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';
import { HtmlRenderer } from '@/shared/HtmlRenderer';

import { Gallery } from './Gallery';
import { What3WordsItem } from './What3WordsItem';
import { WorkingHoursSection } from './WorkingHoursSection';
import type { EvseViews } from './useRooms';
import { Zones } from './Zones';

const TestID = {
  WHAT_3_WORDS_ITEM: 'what-3-words',
  DETAILED_DESCRIPTION_HTML: 'detailed-description',
  WORKING_HOURS_TABLE: 'working-hours',
  ZONES_LIST: 'zones',
  ADDITIONAL_DESCRIPTION_HTML: 'additional-description',
  IMAGES_GALLERY: 'images',
} as const;

interface BottomDrawerContentProps {
  location: LocationSchema;
  isExpanded: boolean;
  viewRecordRef: RefObject<EvseViews>;
  zonesRef: RefObject<View | null>;
  onPlaced: () => void;
}

/** All about a location that its header has no room for. */
export const BottomDrawerContent = memo(function BottomDrawerContent({
  location,
  isExpanded,
  viewRecordRef,
  zonesRef,
  onPlaced,
}: BottomDrawerContentProps) {
  const { theme } = useTheme();
  const { workingHours, zones, images } = location;
  const hasWorkingHours = !!workingHours && Object.keys(workingHours).length > 0;
  return (
    <View style={{ gap: theme.spacingL }}>
      {!!location.what3words_address && (
        <What3WordsItem
          what3words_address={location.what3words_address}
          testID={TestID.WHAT_3_WORDS_ITEM}
        />
      )}
      {!!location.detailed_description && (
        <HtmlRenderer
          source={{ html: location.detailed_description }}
          containerProps={{ testID: TestID.DETAILED_DESCRIPTION_HTML }}
        />
      )}
      {hasWorkingHours && (
        <WorkingHoursSection workingHours={workingHours} testID={TestID.WORKING_HOURS_TABLE} />
      )}
      {zones && (
        <Zones
          key={location.id}
          locationId={location.id}
          {...{ zones, isExpanded, viewRecordRef, zonesRef, onPlaced }}
          testID={TestID.ZONES_LIST}
        />
      )}
      {!!location.additional_description && (
        <HtmlRenderer
          source={{ html: location.additional_description }}
          containerProps={{ testID: TestID.ADDITIONAL_DESCRIPTION_HTML }}
        />
      )}
      {images && <Gallery images={images} testID={TestID.IMAGES_GALLERY} />}
    </View>
  );
});
