import type { Coded, Identifier, OpaqueRecord, Sparse, TextsByLanguage, ValueOf } from './common';
import type { ConnectorTypeEnum } from './location';

export const ThemeEnum = {
  USERSELECTED: 'USER_SELECTED',
  LIGHT: 'LIGHT',
  DARK: 'DARK',
} as const;
export type ThemeEnum = ValueOf<typeof ThemeEnum>;

export const DefaultUnitsEnum = {
  Metric: 'metric',
  Imperial: 'imperial',
} as const;
export type DefaultUnitsEnum = ValueOf<typeof DefaultUnitsEnum>;

export type GlobalSettingsSchema = {
  theme: Coded<ThemeEnum>;
  translations: {
    defaultLanguage: string;
    enabledLanguages: string[];
    /** Names the operator's own variant of the texts. */
    customLocaleCode?: string | null;
  };
} & Sparse<{
  countryList: CountrySchema[];
  /** Where the map starts when the device gives no position. */
  region: { latitude: number; longitude: number };
  defaultUnits: Coded<DefaultUnitsEnum>;
  availableConnectors: Coded<ConnectorTypeEnum>[];
  /** The key of the date format in queries. */
  queryDateFormat: string;
  auth: AuthSettings;
  /** The push integration. */
  notifications: { id: Identifier };
  oneSignal: OneSignalSchema;
  features: FeatureSettings;
}>;

type AuthSettings = Sparse<{
  passwordPolicy: Sparse<{
    passwordLength: number;
    useCapitalLetters: boolean;
    useDigits: boolean;
    useSpecialCharacters: boolean;
  }>;
  thirdParty: Sparse<{ isGoogleEnabled: boolean; isAppleEnabled: boolean }>;
}>;

/** A missing switch is off. */
type FeatureSettings = Sparse<{
  payments: Sparse<{ isBalanceEnabled: boolean }>;
  subscriptions: Sparse<{ isEnabled: boolean }>;
  autoCharge: Sparse<{ isEnabled: boolean }>;
  personalCharging: Sparse<{ isEnabled: boolean }>;
  vouchers: Sparse<{ isEnabled: boolean }>;
  reservations: Sparse<{
    isEnabled: boolean;
    isQueueEnabled: boolean;
    reservationMinutes: number;
  }>;
  rfids: Sparse<{ isAddByNumberEnabled: boolean; isHideCardsEnabled: boolean }>;
  pins: Sparse<{
    pinsLimit: number;
    isPinsAvailabilityEnabled: boolean;
    isGroupingEnabled: boolean;
    isPoiEnabled: boolean;
    isDirectEvseListingEnabled: boolean;
  }>;
  qrScanner: Sparse<{
    isQRScannerDisabled: boolean;
    /** Counts together with `isQRScannerDisabled` only. */
    shouldRemoveEnterIdManually: boolean;
    isQRCodeFallbackSearchEnabled: boolean;
  }>;
  sessions: Sparse<{
    isShowPowerEnabled: boolean;
    isShowEnergyEnabled: boolean;
    isShowDurationEnabled: boolean;
    isShowAmountEnabled: boolean;
  }>;
  receipts: Sparse<{ canAdHocSkipEmail: boolean }>;
  terms: Sparse<{ isTOUEnabledForUnregisteredUsers: boolean }>;
  userSettings: Sparse<{
    /** The box of the consent to news starts ticked. */
    isReceiveNewsAndPromoEnabled: boolean;
    /** The `version_id` of the term that is the consent to news. */
    newsAndPromoVersionId: Identifier;
    newsAndPromoTitles: TextsByLanguage;
    newsAndPromoConsents: TextsByLanguage;
    newsAndPromoUrls: TextsByLanguage;
  }>;
}>;

export type OneSignalSchema = Sparse<{
  /** The in-app messages that the operator offers, by key. */
  triggers: Record<string, boolean>;
}>;

export type CountrySchema = {
  key: string;
  label: string;
  /** Empty for a country without states. */
  states?: { key: string; label: string }[] | null;
};

/** Separators and formats are keys of the app's format tables. */
export type LocalizationSettingsSchema = Sparse<{
  decimal_separator: string;
  thousands_separator: string;
  decimals: number;
  date_format: string;
  default_time_format: string;
}>;
export type UserLocalizationSettingsSchema = OpaqueRecord;

export type AutoChargeSettingSchema = { description?: TextsByLanguage | null };

export type OperatorSetupSchema = {
  /** The user chooses the country. */
  isEnabled: boolean;
  countries: OperatorCountrySchema[];
  /** Holds when the user has no choice. */
  defaultCountry?: string | null;
};

export type OperatorCountrySchema = { code: string; name: string };
