import {
  flag,
  given,
  id,
  ifAny,
  list,
  listOf,
  mapOf,
  optional,
  orEmpty,
  page,
  pageOf,
  position,
  record,
  recordWith,
  text,
  unread,
} from './answers';
import { operation } from './Operation';
import type * as Records from './records';
import type { Identifier } from './records/common';
import type { IdTagTypeEnum } from './records/idTag';
import type { ElectricityTypeEnum } from './records/location';
import type { ResendVerifyTypeEnum } from './records/profile';

const read = operation('GET');
const create = operation('POST');
const replace = operation('PUT');
const change = operation('PATCH');
const remove = operation('DELETE');
/** Changes nothing else. Each login notes the driver's language there, while all the rest is being read. */
const changeProfile = operation('PATCH', false, false);
/** Only asks, with more than an address can hold. */
const ask = operation('POST', false, false);

const readOpenly = operation('GET', true);
const createOpenly = operation('POST', true);
const replaceOpenly = operation('PUT', true);

type Country = string | null | undefined;
type EvseId = Extract<Identifier, string>;
type SessionAnswer = Records.ActiveSessionResultSchema;
type Pins = { pins?: Records.PinSchema[] };
type PinsArguments = [
  minLatitude: number,
  maxLatitude: number,
  minLongitude: number,
  maxLongitude: number,
  limit: number | undefined,
  hasImages: boolean,
  hasAvailability?: boolean,
  current_type?: ElectricityTypeEnum,
  plug_type?: string[],
  min_power?: number,
  free_only?: boolean,
  cable_only?: boolean,
];

const session = recordWith<Records.ChargingSessionSchema>({
  chargingPeriods: optional(list),
  powerHistory: optional(list),
  smartChargingSchedule: optional(list),
});
export const sessionAnswer = recordWith<SessionAnswer>({ session: ifAny(session) });

const fee = orEmpty<Records.UserSubscriptionSchema['fees']['totalAmount']>(record);
export const userSubscription = recordWith<Records.UserSubscriptionSchema>({
  plan: orEmpty(record),
  fees: orEmpty(
    recordWith({
      totalAmount: fee,
      baseFeeAmount: fee,
      personalChargePointFeeAmount: fee,
      chargingFeeAmount: fee,
    }),
  ),
});

/** A map can't show what lies nowhere. */
const pins = recordWith<Pins>({
  pins: ifAny(listOf(recordWith<Records.PinSchema>({ geo: position }))),
});
const evse = recordWith<Records.EVSESchema>({ connectors: list, capabilities: listOf(text) });
const zone = recordWith<Records.ZoneSchema>({ evses: listOf(evse) });
const location = recordWith<Records.LocationSchema>({
  location: position,
  zones: listOf(zone),
  workingHours: optional(mapOf(given(list))),
});
const locations = recordWith<Records.LocationsResultSchema>({
  locations: listOf(location),
  tariffs: list,
});

/** Some ids come as text. */
export const idTag = recordWith<Records.RfidCardSchema>({ id: (value) => Number(id(value)) });

/** Every operation of the backend, by group. Client, demo backend and types are made from this table. */
export const operations = {
  sessions: {
    getSessionActive: read<[], SessionAnswer>(sessionAnswer, '/active-session'),
    getSessionBySessionId: read<[Identifier, boolean], SessionAnswer>(
      sessionAnswer,
      '/sessions/:sessionId',
      'isDetailed',
    ),
    createSessionStart: create<[Records.SessionStartSchema], SessionAnswer>(
      sessionAnswer,
      '/sessions',
    ),
    updateSession: change<
      [Identifier, Pick<Records.SessionStartSchema, 'smartCharging'>],
      SessionAnswer
    >(sessionAnswer, '/sessions/:sessionId'),
    createSessionEnd: create<[Identifier], SessionAnswer>(
      sessionAnswer,
      '/sessions/:sessionId/end',
    ),
    optionsSessionStart: ask<[{ evseId: EvseId; paymentMethodId?: number }]>(
      unread,
      '/session-start-checks',
    ),
    createSessionPay: create<[Identifier, Records.CreateSessionSchema], SessionAnswer>(
      // Without the session nobody knows whether it is paid.
      recordWith({ session }),
      '/sessions/:sessionId/payments',
    ),
    getSessionBySessionIdReceiptsUrl: read<[Identifier], { receiptUrl?: string | null }>(
      record,
      '/sessions/:sessionId/receipt',
    ),
    getProfileSessionHistory: read<
      [string | undefined, string | undefined, number, number],
      Records.SessionHistoryPaginatedResponseSchema
    >(
      pageOf(recordWith({ session: record })),
      '/session-history',
      'startDate',
      'endDate',
      'page',
      'limit',
    ),
    getProfileSessionStats: read<
      [string, string | undefined, string | undefined],
      Records.ProfileSessionStatsResultSchema
    >(
      recordWith({ energy: orEmpty(record), totalCost: orEmpty(record) }),
      '/session-statistics',
      'chargePointId',
      'startDate',
      'endDate',
    ),
  },

  profile: {
    getProfile: read<[], Omit<Records.ProfileSchema, 'fields' | 'flags' | 'labels'>>(
      record,
      '/profile',
    ),
    updateProfile: changeProfile<
      [Records.UpdateProfileSchema],
      Pick<Records.ProfileSchema, 'receiveNewsAndPromotions'>
    >(orEmpty(record), '/profile'),
    updateProfileEmail: replace<[Records.UpdateProfileEmailRequestBodySchema]>(
      unread,
      '/profile/email',
    ),
    createProfileVerify: create<[{ code: string; type: ResendVerifyTypeEnum }]>(
      unread,
      '/profile/verifications',
    ),
    createProfileResendCode: create<[{ type: ResendVerifyTypeEnum }]>(
      unread,
      '/profile/verification-codes',
    ),
    deleteProfile: remove<[]>(unread, '/profile'),
    getExportCreate: read<[], { url: string }>(recordWith({ url: text }), '/profile/export'),
    createProfileExists: createOpenly<[Records.ProfileExistPayload], { exists: boolean }>(
      recordWith({ exists: flag }),
      '/profile-checks',
    ),
    getProfileFavorite: read<[], Records.FavoriteListSchema>(
      recordWith({ favoritesIds: listOf(id) }),
      '/favorites',
    ),
    createProfileFavoriteWithLocationId: replace<[Identifier]>(unread, '/favorites/:locationId'),
    deleteProfileFavorite: remove<[Identifier]>(unread, '/favorites/:locationId'),
  },

  settings: {
    getSettingGlobal: readOpenly<[Country?], Records.GlobalSettingsSchema>(
      recordWith({
        translations: orEmpty(recordWith({ enabledLanguages: listOf(text) })),
        countryList: optional(list),
      }),
      '/settings/global',
      'country',
    ),
    getSettingPayments: readOpenly<[Country?], Records.PaymentsSettingsSchema>(
      record,
      '/settings/payments',
      'country',
    ),
    getSettingLoginAndSignup: readOpenly<[], Records.LoginAndSignupSettingSchema>(
      record,
      '/settings/login',
    ),
    getSettingLocalization: readOpenly<[], Records.LocalizationSettingsSchema>(
      orEmpty(record),
      '/settings/localization',
    ),
    getSettingAutoCharge: read<[], Records.AutoChargeSettingSchema>(record, '/settings/autocharge'),
    getSettingOperator: readOpenly<[], Records.OperatorSetupSchema>(
      recordWith({ countries: list }),
      '/settings/operator',
    ),
    getSettingUser: read<[], { profileFields: Records.ProfileFieldsSchema }>(
      record,
      '/settings/user',
    ),
  },

  cache: {
    getCurrencies: readOpenly<[], Records.CurrenciesResultSchema>(mapOf(record), '/currencies'),
  },

  bootstrap: {
    getPriceFieldsFormatter: readOpenly<[], { data: Records.PriceFieldsFormattersSchema }>(
      recordWith({ data: orEmpty(record) }),
      '/settings/price-fields',
    ),
  },

  content: {
    getTerms: readOpenly<[Country], Records.TermSchema[]>(
      listOf(recordWith({ urls: orEmpty(record) })),
      '/terms',
      'country',
    ),
    createTermConsent: create<[Records.ConsentToManyTermsSchema]>(unread, '/terms/consents'),
    getContent: readOpenly<[Country], Records.ContentResponseSchema>(
      orEmpty(recordWith({ faq: list, customMenuItems: list })),
      '/content',
      'country',
    ),
  },

  embeddedWebApps: {
    getEmbeddedUrls: readOpenly<[], Records.EmbeddedWebAppSchema[]>(list, '/embedded-web-apps'),
    getEmbeddedUrlTrigger: readOpenly<
      [string, string, Records.EmbeddedWebAppParamsQuerySchema?],
      string
    >(text, '/embedded-web-apps/content', 'appVersion', 'trigger', 'parameters'),
  },

  upgrade: {
    createUpgradeCheck: createOpenly<[Records.UpgradeCheckSchema]>(unread, '/upgrade-checks'),
  },

  registration: {
    createLoginLink: createOpenly<[{ email: string }], Records.LoginLinkDataSchema>(
      recordWith({ email: text, createdAt: text }),
      '/login-links',
    ),
    createProfileForgottenPassword: createOpenly<[Records.ForgottenPasswordSchema]>(
      unread,
      '/forgotten-passwords',
    ),
    createPasswordReset: createOpenly<[Records.ResetPasswordAppSchema]>(unread, '/password-resets'),
    createLogout: createOpenly<[]>(unread, '/logout'),
  },

  payment: {
    getProfilePaymentMethods: read<[], Records.PaymentMethodSchema[]>(list, '/payment-methods'),
    replaceProfilePaymentMethods: replace<[], Records.PaymentMethodIntentResponseSchema>(
      record,
      '/payment-methods',
    ),
    createProfilePaymentMethods: create<[Records.PaymentMethodIntentResponseSchema]>(
      unread,
      '/payment-methods',
    ),
    updateProfilePaymentMethod: change<[number, { is_default: true }]>(
      unread,
      '/payment-methods/:methodId',
    ),
    deleteProfilePaymentMethod: remove<[number], Records.PaymentMethodSchema[]>(
      given(list),
      '/payment-methods/:methodId',
    ),
    getProfileBalanceHistory: read<[number, number], Records.BalanceHistoryPaginatedResponseSchema>(
      page,
      '/balance-history',
      'page',
      'limit',
    ),
    getPaymentTransactionByPaymentTransactionId: read<
      [Identifier],
      Records.PaymentTransactionSchema
    >(record, '/payment-transactions/:transactionId'),
    updatePaymentTransactionCancelSca: replace<[Identifier]>(
      unread,
      '/payment-transactions/:transactionId/cancellation',
    ),
    createProfileRedeemVoucher: create<[{ voucher: string }]>(unread, '/redeemed-vouchers'),
  },

  topUps: {
    getTopUp: read<[], Records.TopUpPackageSchema[]>(list, '/top-up-packages'),
    getTopUpStatus: read<[], Records.TopUpStatusResponseSchema>(record, '/top-up-status'),
    createTopUpPurchase: create<[Identifier, Records.TopUpPurchaseRequestSchema]>(
      unread,
      '/top-up-packages/:packageId/purchases',
    ),
    createTopUpAutoTopUp: create<[Identifier]>(unread, '/top-up-packages/:packageId/automatic'),
    deleteTopUpAutoTopUp: remove<[]>(unread, '/automatic-top-up'),
  },

  vouchers: {
    getProfileVouchers: read<[], Records.UserVoucherListSchema>(
      recordWith({ timeLimited: list }),
      '/vouchers',
    ),
  },

  partners: {
    getPartners: read<[], Records.PartnerSchema[]>(list, '/partners'),
    replaceProfilePartners: replace<[Records.ProfilePartnersRequestBodySchema]>(
      unread,
      '/profile/partners',
    ),
    createProfileAcceptInvite: create<
      [Records.ProfileAcceptInviteRequestBodySchema],
      Records.AcceptedPartnerInviteSchema
    >(record, '/accepted-invites'),
  },

  subscriptions: {
    getSettingSubscriptions: read<[], Records.SubscriptionSettingsSchema>(
      recordWith({ userSubscription: ifAny(userSubscription) }),
      '/subscription',
    ),
    getCanUseChargingAllowanceByEvseId: read<[EvseId], Records.CanUseChargingAllowanceResultSchema>(
      record,
      '/evses/:evseId/charging-allowance',
    ),
    getSubscriptionPlans: read<[], Records.SubscriptionPlanSchema[]>(list, '/subscription-plans'),
    getSubscriptionSessionHistory: read<[], Records.SubscriptionSessionHistoryItemSchema[]>(
      list,
      '/subscription/sessions',
    ),
    getSubscriptionBillingHistory: read<
      [number, number],
      Records.SubscriptionBillingHistoryPaginatedResponseSchema
    >(page, '/subscription/bills', 'page', 'limit'),
    createSubscriptionActivate: create<[Records.ActivateSubscriptionPayloadSchema]>(
      unread,
      '/subscription',
    ),
    createSubscriptionPay: create<
      [{ paymentMethodId: number }],
      { pendingTransaction?: Records.PaymentTransactionSchema | null }
    >(record, '/subscription/payments'),
    updateSubscriptionCancel: replace<[]>(unread, '/subscription/cancellation'),
  },

  tariffs: {
    getTariffTouByEvseIdPricePeriods: readOpenly<
      [EvseId],
      Records.TariffTouPricePeriodsResultSchema
    >(recordWith({ periods: list }), '/evses/:evseId/price-periods'),
    getTariffByTariffGroupPricePeriods: readOpenly<[number, string], Records.PricePeriodSchema[]>(
      list,
      '/tariff-price-periods',
      'tariffId',
      'date',
    ),
    getChargePointByEvseIdOffPeakSettings: readOpenly<[EvseId], { maxPower: number }>(
      record,
      '/evses/:evseId/off-peak-settings',
    ),
  },

  locations: {
    getPins: readOpenly<PinsArguments, Pins>(
      pins,
      '/pins',
      'minLatitude',
      'maxLatitude',
      'minLongitude',
      'maxLongitude',
      'limit',
      'hasImages',
      'hasAvailability',
      'current_type',
      'plug_type',
      'min_power',
      'free_only',
      'cable_only',
    ),
    getPinById: readOpenly<[Identifier], Pins>(pins, '/pins/:locationId'),
    createLocations: createOpenly<
      [{ locations: Record<Identifier, ''> }],
      Records.LocationsResultSchema
    >(locations, '/locations'),
    createPinImages: createOpenly<
      [{ pinImages: Record<Identifier, Identifier> }],
      Records.PinImagesResultSchema
    >(mapOf(record), '/pin-images'),
    getFilters: readOpenly<[], Records.FiltersSchema>(
      recordWith({ enabled_filters: orEmpty(record) }),
      '/map-filters',
    ),
    getLocationWithEVSEIdentifierById: readOpenly<
      [string],
      Records.LocationWithEVSEIdentifierResultSchema
    >(locations, '/evse-codes/:code'),
  },

  reservations: {
    getActiveReservation: read<[], Records.ActiveReservationResultSchema>(
      record,
      '/active-reservation',
    ),
    createReservation: create<[{ evseId: EvseId }], Records.CreateReservationResultSchema>(
      recordWith({ reservation: record }),
      '/reservations',
    ),
    deleteReservation: remove<[Identifier], Records.CreateReservationResultSchema>(
      recordWith({ reservation: orEmpty(record) }),
      '/reservations/:reservationId',
    ),
    getReservationQueueByEvseId: read<[EvseId], Records.ReservationQueueInfoSchema>(
      record,
      '/evses/:evseId/reservation-queue',
    ),
    getReservationRestriction: read<[], Records.ReservationRestrictionSchema>(
      record,
      '/reservation-restriction',
    ),
  },

  rfid: {
    getProfileRfids: read<[IdTagTypeEnum], Records.RfidCardSchema[]>(
      listOf(idTag),
      '/id-tags',
      'type',
    ),
    createProfileRfids: create<
      [Records.CreateProfileRfidsRequestBodySchema],
      Records.RfidCardSchema
    >(idTag, '/id-tags'),
    updateProfileRfid: change<
      [Identifier, Records.UpdateProfileRfidRequestBodySchema],
      Records.RfidCardSchema
    >(idTag, '/id-tags/:tagId'),
    deleteProfileRfid: remove<[Identifier]>(unread, '/id-tags/:tagId'),
    createProfileRfidRegister: create<
      [Records.CreateProfileRfidRegisterRequestBodySchema],
      Records.CreateProfileRfidRegisterResultSchema
    >(record, '/id-tag-registration'),
    deleteProfileRfidRegister: remove<[]>(unread, '/id-tag-registration'),
  },

  invoices: {
    /** Guest charging reads it before the guest has a token. */
    getInvoiceDetails: readOpenly<[], Records.UserInvoiceDetailsSchema>(record, '/invoice-details'),
    createInvoiceDetails: create<[Record<string, unknown>]>(unread, '/invoice-details'),
  },

  devices: {
    createDeviceWithDeviceId: replaceOpenly<[string, Records.RegisterDeviceSchema]>(
      unread,
      '/devices/:deviceId',
    ),
  },

  personal: {
    getPersonalChargePointByEvseIdentifierExists: read<
      [string],
      Records.PersonalChargePointExistsResultSchema
    >(record, '/personal-charge-points/:evseIdentifier'),
  },
};
