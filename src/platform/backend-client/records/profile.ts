import type {
  Coded,
  LimitChargingWhenProfileIncompleteEnum,
  ProfileFieldTypeEnum,
} from '../enumerations';
import type { Identifier, OpaqueRecord, Translations } from './common';

/** What an operator may ask of a user. */
export type ProfileAttribute =
  | 'firstName'
  | 'middleName'
  | 'lastName'
  | 'email'
  | 'phone'
  | 'country'
  | 'state'
  | 'city'
  | 'address'
  | 'postalCode'
  | 'vehicleNo'
  | 'personalId'
  | 'bank_account_number'
  | 'bank_iban'
  | 'bank_name'
  | 'bank_address'
  | 'bank_code';

type ProfileAttributes = { [Attribute in ProfileAttribute]?: string | null };

/** The profile's own record with the operator's `ProfileFieldsSchema` laid over it. */
export type ProfileSchema = ProfileAttributes &
  ProfileFieldsSchema & {
    id: Identifier;
    /** The language on the server; "en" when it is missing. */
    locale?: string | null;
    isAdHoc?: boolean | null;
    operatorId?: Identifier | null;
    userGroupIds?: Identifier[] | null;
    partnerIds?: Identifier[] | null;
    receiveNewsAndPromotions?: boolean | null;
    /** Only its presence counts. */
    email_verified_at?: string | null;
    /** Only its presence counts. */
    phone_verified_at?: string | null;
    /** The first one is the balance. */
    balances?: { amount: number; currencyId: Identifier }[] | null;
  };

export type ProfileFieldsSchema = {
  fields?: ProfileFieldSchema | null;
  flags?: ProfileFlagSchema | null;
  labels?: { addPartnerLabel?: Translations | null } | null;
};

export type ProfileFieldSchema = {
  [Attribute in ProfileAttribute]?: Coded<ProfileFieldTypeEnum> | null;
} & {
  limitChargingWhenProfileIncomplete?: Coded<LimitChargingWhenProfileIncompleteEnum> | null;
};

export type ProfileFlagSchema = {
  no_payment_if_profile_incomplete?: boolean | null;
  no_payment_if_email_not_verified?: boolean | null;
  no_payment_if_phone_not_verified?: boolean | null;
  no_service_if_email_not_verified?: boolean | null;
  no_service_if_phone_not_verified?: boolean | null;
  allow_user_to_add_partner?: boolean | null;
  allow_user_to_remove_own_account?: boolean | null;
};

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
