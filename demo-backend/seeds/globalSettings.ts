/*
 * Holds the settings common to all countries, from languages and units to the switches of the
 * features. Some countries change a part of them in `countries`: vouchers are off here and on in
 * NL. The mapped type of `features` makes each group and each switch compulsory, so a feature
 * added to the schema stops the build until it is decided here. Texts for the driver come in the
 * four enabled languages.
 */
import type { GlobalSettingsSchema } from '@/platform/backend-client';

/**
 * Only `${language}` is filled in here; `{url}` has no dollar sign and stays as text until
 * `createSeeds` replaces it. For "de" this gives "{url}/documents/terms/1.2/de". The version in
 * the path is also `newsAndPromoVersionId`, so the two change together.
 */
const newsDocument = (language: string) => `{url}/documents/terms/1.2/${language}`;

/**
 * The schema lets `features` be absent. Without `NonNullable` the type would have no keys to map
 * over, and the check below would demand nothing.
 */
type Features = NonNullable<GlobalSettingsSchema['features']>;

/** Here every feature that the app knows is switched on or off: a new one would be missed otherwise. */
const features: { [Group in keyof Features]-?: Required<NonNullable<Features[Group]>> } = {
  payments: { isBalanceEnabled: true },
  subscriptions: { isEnabled: true },
  autoCharge: { isEnabled: true },
  personalCharging: { isEnabled: false },
  vouchers: { isEnabled: false },
  reservations: { isEnabled: true, isQueueEnabled: true, reservationMinutes: 15 },
  rfids: { isAddByNumberEnabled: true, isHideCardsEnabled: false },
  pins: {
    pinsLimit: 500,
    isPinsAvailabilityEnabled: true,
    isGroupingEnabled: true,
    isPoiEnabled: false,
    isDirectEvseListingEnabled: false,
  },
  qrScanner: {
    isQRScannerDisabled: false,
    shouldRemoveEnterIdManually: false,
    isQRCodeFallbackSearchEnabled: false,
  },
  sessions: {
    isShowPowerEnabled: true,
    isShowEnergyEnabled: true,
    isShowDurationEnabled: true,
    isShowAmountEnabled: true,
  },
  receipts: { canAdHocSkipEmail: false },
  terms: { isTOUEnabledForUnregisteredUsers: false },
  userSettings: {
    isReceiveNewsAndPromoEnabled: false,
    newsAndPromoVersionId: '1.2',
    newsAndPromoTitles: {
      en: 'News and offers',
      ar: 'الأخبار والعروض',
      de: 'Neuigkeiten und Angebote',
      'nb-NO': 'Nyheter og tilbud',
    },
    newsAndPromoConsents: {
      en: 'Send me news and offers',
      ar: 'أرسلوا إليّ الأخبار والعروض',
      de: 'Neuigkeiten und Angebote zusenden',
      'nb-NO': 'Send meg nyheter og tilbud',
    },
    newsAndPromoUrls: {
      en: newsDocument('en'),
      ar: newsDocument('ar'),
      de: newsDocument('de'),
      'nb-NO': newsDocument('nb-NO'),
    },
  },
};

/**
 * The default language has to be among the enabled ones. Only US lists states, and `countries`
 * makes the state compulsory there. The region's centre lies in Veldhaven, where most of the
 * ordinary locations are.
 */
export const globalSettings: GlobalSettingsSchema = {
  theme: 'USER_SELECTED',
  translations: {
    defaultLanguage: 'en',
    enabledLanguages: ['en', 'ar', 'de', 'nb-NO'],
    customLocaleCode: null,
  },
  countryList: [
    { key: 'NL', label: 'Netherlands' },
    { key: 'BG', label: 'Bulgaria', states: [] },
    { key: 'DE', label: 'Germany', states: [] },
    { key: 'HU', label: 'Hungary', states: [] },
    { key: 'LT', label: 'Lithuania', states: [] },
    {
      key: 'US',
      label: 'United States',
      states: [
        { key: 'CA', label: 'California' },
        { key: 'NY', label: 'New York' },
        { key: 'TX', label: 'Texas' },
      ],
    },
  ],
  region: { latitude: 52.3676, longitude: 4.9041 },
  defaultUnits: 'metric',
  availableConnectors: ['type2', 'ccs2', 'chademo', 'schuko', 'type1', 'nacs'],
  queryDateFormat: 'DATE_FORMAT_Y_M_D_DASH',
  auth: { thirdParty: { isGoogleEnabled: true, isAppleEnabled: true } },
  notifications: { id: 1 },
  oneSignal: { triggers: { startSessionAC: true } },
  features,
};
