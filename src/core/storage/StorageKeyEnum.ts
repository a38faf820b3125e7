export const StorageKeyEnum = {
  AUTH_TOKEN: 'auth.token',
  PROVIDER: 'auth.provider',
  IS_AD_HOC: 'is_ad_hoc',
  GUEST_CHARGE: 'guest.charge',
  CARS_ON_CABLE: 'session.cars_on_cable',
  USER_LOCALE: 'user.locale',
  USER_LOCALE_UNHEARD: 'user.locale_unheard',
  TERMS_ACCEPTED: 'terms_accepted',
  USER_THEME: 'user.theme',
  MAP_FILTERS: 'map.filters',
  PAYMENTS_AT_BANK: 'payments.at_bank',
  OPEN_PURCHASE: 'payments.open_purchase',
  DEV_DEPLOYS: 'dev.deploys',
  DEV_SERVER: 'dev.server',
  DEV_ENDPOINT: 'dev.endpoint',
  DEV_ENDPOINTS: 'dev.endpoints',
  OPERATOR_COUNTRY: 'operator.country',
  OPERATOR_COUNTRIES_LIST_LENGTH: 'operator.countries_list_length',
  HAS_SKIPPED_OPERATOR_SETUP: 'operatorSetup.is_skipped',
  USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES: 'user.should_see_one_signal_messages',
  PUSH_NOTIFICATIONS_PERMISSION_STATUS: 'push_notifications.permission_status',
} as const;
export type StorageKeyEnum = (typeof StorageKeyEnum)[keyof typeof StorageKeyEnum];

/** What a tester chose in the developer switcher. A logout keeps it. */
export const DEV_SERVER_KEYS: readonly StorageKeyEnum[] = [
  StorageKeyEnum.DEV_DEPLOYS,
  StorageKeyEnum.DEV_ENDPOINT,
  StorageKeyEnum.DEV_ENDPOINTS,
  StorageKeyEnum.DEV_SERVER,
];
