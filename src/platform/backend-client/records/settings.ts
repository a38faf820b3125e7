import type { Coded, ConnectorTypeEnum, DefaultUnitsEnum, ThemeEnum } from '../enumerations';
import type { Identifier, OpaqueRecord, Translations } from './common';

/** A missing switch is off. */
type Switches<Name extends string> = { [Switch in Name]?: boolean | null };

export type GlobalSettingsSchema = {
  theme: Coded<ThemeEnum>;
  translations: {
    defaultLanguage: string;
    enabledLanguages: string[];
    /** Names the operator's own variant of the texts. */
    customLocaleCode?: string | null;
  };
  countryList?: CountrySchema[] | null;
  /** Where the map starts without a position of the device. */
  region?: { latitude: number; longitude: number } | null;
  defaultUnits?: Coded<DefaultUnitsEnum> | null;
  availableConnectors?: Coded<ConnectorTypeEnum>[] | null;
  /** The key of the date format in queries. */
  queryDateFormat?: string | null;
  auth?: {
    passwordPolicy?:
      | ({ passwordLength?: number | null } & Switches<
          'useCapitalLetters' | 'useDigits' | 'useSpecialCharacters'
        >)
      | null;
    thirdParty?: Switches<'isGoogleEnabled' | 'isAppleEnabled'> | null;
  } | null;
  /** The push integration. */
  notifications?: { id: Identifier } | null;
  oneSignal?: OneSignalSchema | null;
  features?: FeatureSettings | null;
};

type FeatureSettings = {
  payments?: Switches<'isBalanceEnabled'> | null;
  subscriptions?: Switches<'isEnabled'> | null;
  autoCharge?: Switches<'isEnabled'> | null;
  personalCharging?: Switches<'isEnabled'> | null;
  vouchers?: Switches<'isEnabled'> | null;
  reservations?:
    ({ reservationMinutes?: number | null } & Switches<'isEnabled' | 'isQueueEnabled'>) | null;
  rfids?: Switches<'isAddByNumberEnabled' | 'isHideCardsEnabled'> | null;
  pins?:
    | ({ pinsLimit?: number | null } & Switches<
        | 'isPinsAvailabilityEnabled'
        | 'isGroupingEnabled'
        | 'isPoiEnabled'
        | 'isDirectEvseListingEnabled'
      >)
    | null;
  qrScanner?: Switches<
    'isQRScannerDisabled' | 'shouldRemoveEnterIdManually' | 'isQRCodeFallbackSearchEnabled'
  > | null;
  sessions?: Switches<
    'isShowPowerEnabled' | 'isShowEnergyEnabled' | 'isShowDurationEnabled' | 'isShowAmountEnabled'
  > | null;
  receipts?: Switches<'canAdHocSkipEmail'> | null;
  terms?: Switches<'isTOUEnabledForUnregisteredUsers'> | null;
  userSettings?: NewsSettings | null;
};

type NewsSettings = {
  /** The consent box starts ticked. */
  isReceiveNewsAndPromoEnabled?: boolean | null;
  /** The `version_id` of the term that is the consent to news. */
  newsAndPromoVersionId?: Identifier | null;
  newsAndPromoTitles?: Translations | null;
  newsAndPromoConsents?: Translations | null;
  newsAndPromoUrls?: Translations | null;
};

export type OneSignalSchema = {
  /** The in-app messages that the operator offers, by key. */
  triggers?: Record<string, boolean> | null;
};

export type CountrySchema = {
  key: string;
  label: string;
  /** Empty for a country without states. */
  states?: { key: string; label: string }[] | null;
};

/** The keys are those of the format tables. */
export type LocalizationSettingsSchema = {
  decimal_separator?: string | null;
  thousands_separator?: string | null;
  decimals?: number | null;
  date_format?: string | null;
  default_time_format?: string | null;
};
export type UserLocalizationSettingsSchema = OpaqueRecord;

export type AutoChargeSettingSchema = { description?: Translations | null };

export type OperatorSetupSchema = {
  /** The user chooses the country. */
  isEnabled: boolean;
  countries: OperatorCountrySchema[];
  /** Holds when the user has no choice. */
  defaultCountry?: string | null;
};

export type OperatorCountrySchema = { code: string; name: string };
