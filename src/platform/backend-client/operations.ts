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

const readOpenly = operation('GET', true);
const createOpenly = operation('POST', true);
const replaceOpenly = operation('PUT', true);

type Country = string | null | undefined;
type EvseId = string;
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

/** Every operation of the backend, by group. Client, demo backend and types are made from this table. */
export const operations = {
  sessions: {
    getSessionActive: read<[], SessionAnswer>('/active-session'),
    getSessionBySessionId: read<[Identifier, boolean], SessionAnswer>(
      '/sessions/:sessionId',
      'isDetailed',
    ),
    createSessionStart: create<[Records.SessionStartSchema], SessionAnswer>('/sessions'),
    updateSession: change<
      [Identifier, Pick<Records.SessionStartSchema, 'smartCharging'>],
      SessionAnswer
    >('/sessions/:sessionId'),
    createSessionEnd: create<[Identifier], SessionAnswer>('/sessions/:sessionId/end'),
    optionsSessionStart:
      create<[{ evseId: EvseId; paymentMethodId?: number }]>('/session-start-checks'),
    createSessionPay: create<[Identifier, Records.CreateSessionSchema], SessionAnswer>(
      '/sessions/:sessionId/payments',
    ),
    getSessionBySessionIdReceiptsUrl: read<[Identifier], { receiptUrl?: string | null }>(
      '/sessions/:sessionId/receipt',
    ),
    getProfileSessionHistory: read<
      [string | undefined, string | undefined, number, number],
      Records.SessionHistoryPaginatedResponseSchema
    >('/session-history', 'startDate', 'endDate', 'page', 'limit'),
    getProfileSessionStats: read<
      [string, string | undefined, string | undefined],
      Records.ProfileSessionStatsResultSchema
    >('/session-statistics', 'chargePointId', 'startDate', 'endDate'),
  },

  profile: {
    getProfile: read<[], Omit<Records.ProfileSchema, 'fields' | 'flags' | 'labels'>>('/profile'),
    updateProfile: change<
      [Records.UpdateProfileSchema],
      Pick<Records.ProfileSchema, 'receiveNewsAndPromotions'>
    >('/profile'),
    updateProfileEmail: replace<[Records.UpdateProfileEmailRequestBodySchema]>('/profile/email'),
    createProfileVerify:
      create<[{ code: string; type: ResendVerifyTypeEnum }]>('/profile/verifications'),
    createProfileResendCode: create<[{ type: ResendVerifyTypeEnum }]>(
      '/profile/verification-codes',
    ),
    deleteProfile: remove<[]>('/profile'),
    getExportCreate: read<[], { url: string }>('/profile/export'),
    createProfileExists: createOpenly<[Records.ProfileExistPayload], { exists: boolean }>(
      '/profile-checks',
    ),
    getProfileFavorite: read<[], Records.FavoriteListSchema>('/favorites'),
    createProfileFavoriteWithLocationId: replace<[Identifier]>('/favorites/:locationId'),
    deleteProfileFavorite: remove<[Identifier]>('/favorites/:locationId'),
  },

  settings: {
    getSettingGlobal: readOpenly<[Country?], Records.GlobalSettingsSchema>(
      '/settings/global',
      'country',
    ),
    getSettingPayments: readOpenly<[Country?], Records.PaymentsSettingsSchema>(
      '/settings/payments',
      'country',
    ),
    getSettingLoginAndSignup: readOpenly<[], Records.LoginAndSignupSettingSchema>(
      '/settings/login',
    ),
    getSettingLocalization: readOpenly<[], Records.LocalizationSettingsSchema>(
      '/settings/localization',
    ),
    getSettingAutoCharge: read<[], Records.AutoChargeSettingSchema>('/settings/autocharge'),
    getSettingOperator: readOpenly<[], Records.OperatorSetupSchema>('/settings/operator'),
    getSettingUser: read<[], { profileFields: Records.ProfileFieldsSchema }>('/settings/user'),
  },

  cache: {
    getCurrencies: readOpenly<[], Records.CurrenciesResultSchema>('/currencies'),
  },

  bootstrap: {
    getPriceFieldsFormatter: readOpenly<[], { data: Records.PriceFieldsFormattersSchema }>(
      '/settings/price-fields',
    ),
  },

  content: {
    getTerms: readOpenly<[Country], Records.TermSchema[]>('/terms', 'country'),
    createTermConsent: create<[Records.ConsentToManyTermsSchema]>('/terms/consents'),
    getContent: readOpenly<[Country], Records.ContentResponseSchema>('/content', 'country'),
  },

  embeddedWebApps: {
    getEmbeddedUrls: readOpenly<[], Records.EmbeddedWebAppSchema[]>('/embedded-web-apps'),
    getEmbeddedUrlTrigger: readOpenly<
      [string, string, Records.EmbeddedWebAppParamsQuerySchema?],
      string
    >('/embedded-web-apps/content', 'appVersion', 'trigger', 'parameters'),
  },

  upgrade: {
    createUpgradeCheck: createOpenly<[Records.UpgradeCheckSchema]>('/upgrade-checks'),
  },

  registration: {
    createLoginLink: createOpenly<[{ email: string }], Records.LoginLinkDataSchema>('/login-links'),
    createProfileForgottenPassword:
      createOpenly<[Records.ForgottenPasswordSchema]>('/forgotten-passwords'),
    createPasswordReset: createOpenly<[Records.ResetPasswordAppSchema]>('/password-resets'),
    createLogout: createOpenly<[]>('/logout'),
  },

  payment: {
    getProfilePaymentMethods: read<[], Records.PaymentMethodSchema[]>('/payment-methods'),
    replaceProfilePaymentMethods: replace<[], Records.PaymentMethodIntentResponseSchema>(
      '/payment-methods',
    ),
    createProfilePaymentMethods:
      create<[Records.PaymentMethodIntentResponseSchema]>('/payment-methods'),
    updateProfilePaymentMethod: change<[number, { is_default: true }]>(
      '/payment-methods/:methodId',
    ),
    deleteProfilePaymentMethod: remove<[number], Records.PaymentMethodSchema[]>(
      '/payment-methods/:methodId',
    ),
    getProfileBalanceHistory: read<[number, number], Records.BalanceHistoryPaginatedResponseSchema>(
      '/balance-history',
      'page',
      'limit',
    ),
    getPaymentTransactionByPaymentTransactionId: read<
      [Identifier],
      Records.PaymentTransactionSchema
    >('/payment-transactions/:transactionId'),
    updatePaymentTransactionCancelSca: replace<[Identifier]>(
      '/payment-transactions/:transactionId/cancellation',
    ),
    createProfileRedeemVoucher: create<[{ voucher: string }]>('/redeemed-vouchers'),
  },

  topUps: {
    getTopUp: read<[], Records.TopUpPackageSchema[]>('/top-up-packages'),
    getTopUpStatus: read<[], Records.TopUpStatusResponseSchema>('/top-up-status'),
    createTopUpPurchase: create<[Identifier, Records.TopUpPurchaseRequestSchema]>(
      '/top-up-packages/:packageId/purchases',
    ),
    createTopUpAutoTopUp: create<[Identifier]>('/top-up-packages/:packageId/automatic'),
    deleteTopUpAutoTopUp: remove<[]>('/automatic-top-up'),
  },

  vouchers: {
    getProfileVouchers: read<[], Records.UserVoucherListSchema>('/vouchers'),
  },

  partners: {
    getPartners: read<[], Records.PartnerSchema[]>('/partners'),
    replaceProfilePartners: replace<
      [Records.ProfilePartnersRequestBodySchema],
      Records.ProfilePartnersResultSchema
    >('/profile/partners'),
    createProfileAcceptInvite: create<
      [Records.ProfileAcceptInviteRequestBodySchema],
      Records.AcceptedPartnerInviteSchema
    >('/accepted-invites'),
  },

  subscriptions: {
    /** A list means that the user has no subscription. */
    getSettingSubscriptions: read<[], Records.SubscriptionSettingsSchema | unknown[]>(
      '/subscription',
    ),
    getCanUseChargingAllowanceByEvseId: read<[EvseId], Records.CanUseChargingAllowanceResultSchema>(
      '/evses/:evseId/charging-allowance',
    ),
    getSubscriptionPlans: read<[], Records.SubscriptionPlanSchema[]>('/subscription-plans'),
    getSubscriptionSessionHistory: read<[], Records.SubscriptionSessionHistoryItemSchema[]>(
      '/subscription/sessions',
    ),
    getSubscriptionBillingHistory: read<
      [number, number],
      Records.SubscriptionBillingHistoryPaginatedResponseSchema
    >('/subscription/bills', 'page', 'limit'),
    createSubscriptionActivate:
      create<[Records.ActivateSubscriptionPayloadSchema]>('/subscription'),
    createSubscriptionPay: create<
      [{ paymentMethodId: number }],
      { pendingTransaction?: Records.PaymentTransactionSchema | null }
    >('/subscription/payments'),
    updateSubscriptionCancel: replace<[]>('/subscription/cancellation'),
  },

  tariffs: {
    getTariffTouByEvseIdPricePeriods: readOpenly<
      [EvseId],
      Records.TariffTouPricePeriodsResultSchema
    >('/evses/:evseId/price-periods'),
    getTariffByTariffGroupPricePeriods: readOpenly<[number, string], Records.PricePeriodSchema[]>(
      '/tariff-price-periods',
      'tariffId',
      'date',
    ),
    getChargePointByEvseIdOffPeakSettings: readOpenly<[EvseId], { maxPower: number }>(
      '/evses/:evseId/off-peak-settings',
    ),
  },

  locations: {
    getPins: readOpenly<PinsArguments, Pins>(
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
    getPinById: readOpenly<[Identifier], Pins>('/pins/:locationId'),
    createLocations: createOpenly<
      [{ locations: Record<Identifier, ''> }],
      Records.LocationsResultSchema
    >('/locations'),
    createPinImages: createOpenly<
      [{ pinImages: Record<Identifier, Identifier> }],
      Records.PinImagesResultSchema
    >('/pin-images'),
    getFilters: readOpenly<[], Records.FiltersSchema>('/map-filters'),
    getLocationWithEVSEIdentifierById: readOpenly<
      [string],
      Records.LocationWithEVSEIdentifierResultSchema
    >('/evse-codes/:code'),
  },

  reservations: {
    getActiveReservation: read<[], Records.ActiveReservationResultSchema>('/active-reservation'),
    createReservation: create<[{ evseId: EvseId }], Records.CreateReservationResultSchema>(
      '/reservations',
    ),
    deleteReservation: remove<[Identifier], Records.CreateReservationResultSchema>(
      '/reservations/:reservationId',
    ),
    getReservationQueueByEvseId: read<[EvseId], Records.ReservationQueueInfoSchema>(
      '/evses/:evseId/reservation-queue',
    ),
    getReservationRestriction: read<[], Records.ReservationRestrictionSchema>(
      '/reservation-restriction',
    ),
  },

  rfid: {
    getProfileRfids: read<[IdTagTypeEnum], Records.RfidCardSchema[]>('/id-tags', 'type'),
    createProfileRfids: create<
      [Records.CreateProfileRfidsRequestBodySchema],
      Records.RfidCardSchema
    >('/id-tags'),
    updateProfileRfid: change<
      [Identifier, Records.UpdateProfileRfidRequestBodySchema],
      Records.RfidCardSchema
    >('/id-tags/:tagId'),
    deleteProfileRfid: remove<[Identifier]>('/id-tags/:tagId'),
    createProfileRfidRegister: create<
      [Records.CreateProfileRfidRegisterRequestBodySchema],
      Records.CreateProfileRfidRegisterResultSchema
    >('/id-tag-registration'),
    deleteProfileRfidRegister: remove<[]>('/id-tag-registration'),
  },

  invoices: {
    /** Guest charging reads it before the guest has a token. */
    getInvoiceDetails: readOpenly<[], Records.UserInvoiceDetailsSchema>('/invoice-details'),
    createInvoiceDetails: create<[Record<string, unknown>]>('/invoice-details'),
  },

  devices: {
    createDeviceWithDeviceId:
      replaceOpenly<[string, Records.RegisterDeviceSchema]>('/devices/:deviceId'),
  },

  personal: {
    getPersonalChargePointByEvseIdentifierExists: read<
      [string],
      Records.PersonalChargePointExistsResultSchema
    >('/personal-charge-points/:evseIdentifier'),
  },
};
