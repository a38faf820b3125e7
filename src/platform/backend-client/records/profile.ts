import type { Coded, Identifier, OpaqueRecord, Sparse, TextsByLanguage, ValueOf } from './common';

export const ResendVerifyTypeEnum = {
  Email: 'email',
  Phone: 'phone',
} as const;
export type ResendVerifyTypeEnum = ValueOf<typeof ResendVerifyTypeEnum>;

export const ProfileFieldTypeEnum = {
  Required: 'required',
  Enabled: 'enabled',
  Disabled: 'disabled',
  Verified: 'verified',
} as const;
export type ProfileFieldTypeEnum = ValueOf<typeof ProfileFieldTypeEnum>;

export const LimitChargingWhenProfileIncompleteEnum = {
  Disabled: 'disabled',
  PublicChargingOnly: 'public_charging_only',
  HomeChargingOnly: 'home_charging_only',
  AllCharging: 'all_charging',
} as const;
export type LimitChargingWhenProfileIncompleteEnum = ValueOf<
  typeof LimitChargingWhenProfileIncompleteEnum
>;

/** What an operator may ask of a user. */
export const profileAttributes = [
  'firstName',
  'middleName',
  'lastName',
  'email',
  'phone',
  'country',
  'state',
  'city',
  'address',
  'postalCode',
  'vehicleNo',
  'personalId',
  'bank_account_number',
  'bank_iban',
  'bank_name',
  'bank_address',
  'bank_code',
] as const;
export type ProfileAttribute = (typeof profileAttributes)[number];

type ProfileAttributes = Sparse<Record<ProfileAttribute, string>>;

/** The user's own record with the operator's `ProfileFieldsSchema` laid over it. */
export type ProfileSchema = { id: Identifier } & ProfileAttributes &
  ProfileFieldsSchema &
  Sparse<{
    /** The language on the server; "en" when it is missing. */
    locale: string;
    /** A guest. */
    isAdHoc: boolean;
    operatorId: Identifier;
    userGroupIds: Identifier[];
    partnerIds: Identifier[];
    receiveNewsAndPromotions: boolean;
    /** Only its presence counts. */
    email_verified_at: string;
    /** Only its presence counts. */
    phone_verified_at: string;
    /** The first one is the balance. */
    balances: { amount: number; currencyId: Identifier }[];
  }>;

export type ProfileFieldsSchema = Sparse<{
  fields: ProfileFieldSchema;
  flags: ProfileFlagSchema;
  labels: Sparse<{ addPartnerLabel: TextsByLanguage }>;
}>;

export type ProfileFieldSchema = Sparse<
  Record<ProfileAttribute, Coded<ProfileFieldTypeEnum>> & {
    limitChargingWhenProfileIncomplete: Coded<LimitChargingWhenProfileIncompleteEnum>;
  }
>;

export type ProfileFlagSchema = Sparse<{
  no_payment_if_profile_incomplete: boolean;
  no_payment_if_email_not_verified: boolean;
  no_payment_if_phone_not_verified: boolean;
  no_service_if_email_not_verified: boolean;
  no_service_if_phone_not_verified: boolean;
  allow_user_to_add_partner: boolean;
  allow_user_to_remove_own_account: boolean;
}>;

export type UpdateProfileSchema =
  | ProfileAttributes
  | { locale: string }
  | { receiveNewsAndPromotions: boolean }
  | { oldPassword: string; password: string; confirmedPassword: string };

/** A guest's address for the receipt. */
export type UpdateProfileEmailRequestBodySchema =
  { email: string; sendEmail: true } | { sendEmail: false };

export type PartnerSchema = { id: Identifier; name: string };

export type ProfilePartnersRequestBodySchema = { partnerId: Identifier };
export type ProfilePartnersResultSchema = OpaqueRecord;

/** The code comes with the invitation's link. */
export type ProfileAcceptInviteRequestBodySchema = { code: string };

export type AcceptedPartnerInviteSchema = {
  partnerName: string;
  /** Charging can be billed to the partner. */
  allowCorporate: boolean;
  /** The partner's private charge points are open to the user. */
  allowPrivate: boolean;
};
