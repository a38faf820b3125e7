import {
  BillingSettingsStrategyEnum,
  ProfileFieldTypeEnum,
  type CountrySchema,
  type PaymentMethodSchema,
  type PaymentsSettingsSchema,
  type ProfileSchema,
} from '@/platform/backend-client';

/** When the set-up is checked. */
export const TypePostSignUp = {
  /** Right after a registration. */
  Register: 'register',
  Usage: 'usage',
} as const;
export type TypePostSignUp = (typeof TypePostSignUp)[keyof typeof TypePostSignUp];

type Profile = Partial<ProfileSchema> | null | undefined;
type Strategy = PaymentsSettingsSchema['strategy'];
type PaymentMethods = PaymentMethodSchema[] | null;

export const canUseServiceWithoutCard = (strategy?: Strategy) =>
  strategy === BillingSettingsStrategyEnum.MinimumBalance ||
  strategy === BillingSettingsStrategyEnum.NoRequirement;

export const checkIfRequirePaymentMethod = (
  paymentMethods?: PaymentMethods,
  isBalanceEnabled?: boolean | null,
  strategy?: Strategy,
) => (!!isBalanceEnabled || !canUseServiceWithoutCard(strategy)) && paymentMethods?.length === 0;

const mustVerify = (profile: Profile, field: 'email' | 'phone') =>
  profile?.fields?.[field] === ProfileFieldTypeEnum.Verified;

/** Whether the user has proved to own the address or number, where the operator wants that. */
export const isVerified = (profile: Profile, field: 'email' | 'phone') =>
  !mustVerify(profile, field) || !!profile?.[`${field}_verified_at`];

export const checkCanAddPaymentMethod = (
  flags: ProfileSchema['flags'],
  isProfileCompleted: boolean,
  isEmailVerified: boolean,
  isPhoneVerified: boolean,
) =>
  !(flags?.no_payment_if_profile_incomplete && !isProfileCompleted) &&
  !(flags?.no_payment_if_email_not_verified && !isEmailVerified) &&
  !(flags?.no_payment_if_phone_not_verified && !isPhoneVerified);

/** Right after a registration nothing is verified yet, whatever the profile says. */
export const checkCanAddPaymentMethodAfterRegister = (profile: Profile) =>
  checkCanAddPaymentMethod(
    { ...profile?.flags, no_payment_if_profile_incomplete: false },
    true,
    !mustVerify(profile, 'email'),
    !mustVerify(profile, 'phone'),
  );

/** False when the user needs a payment method and can add one now. */
export function checkIfHasPaymentMethod(
  profile: Profile,
  paymentMethods: PaymentMethods | undefined,
  isBalanceEnabled: boolean | null | undefined,
  strategy: Strategy | undefined,
  type: TypePostSignUp,
  isProfileCompleted: boolean,
) {
  if (!checkIfRequirePaymentMethod(paymentMethods, isBalanceEnabled, strategy)) return true;
  return type === TypePostSignUp.Usage
    ? !checkCanAddPaymentMethod(
        profile?.flags,
        isProfileCompleted,
        isVerified(profile, 'email'),
        isVerified(profile, 'phone'),
      )
    : !checkCanAddPaymentMethodAfterRegister(profile);
}

/** Whether the operator insists on an attribute. */
export const isNeeded = (type: unknown) =>
  type === ProfileFieldTypeEnum.Required || type === ProfileFieldTypeEnum.Verified;

/** Whether the profile holds all that the operator asks for. */
export function checkIfProfileCompleted(
  profile?: ProfileSchema | null,
  countryList?: CountrySchema[] | null,
) {
  const country = countryList?.find(({ key }) => key === profile?.country);
  const hasNoStates = !!country && !country.states?.length;

  return !Object.entries(profile?.fields ?? {}).some(
    ([name, type]) =>
      isNeeded(type) &&
      !profile?.[name as keyof ProfileSchema] &&
      !(name === 'state' && hasNoStates),
  );
}

export const shouldSetUpPartner = (profile?: Partial<ProfileSchema> | null) =>
  !!profile?.flags?.allow_user_to_add_partner && profile.partnerIds?.length === 0;
