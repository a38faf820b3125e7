import type { ProfileFieldsSchema } from '@/platform/backend-client';

/** What the operator asks of a profile. An account or a country may ask for more. */
export const userSettings: ProfileFieldsSchema = {
  fields: {
    firstName: 'required',
    lastName: 'required',
    email: 'required',
    phone: 'enabled',
    country: 'required',
    state: 'disabled',
    city: 'enabled',
    postalCode: 'enabled',
    address: 'enabled',
    limitChargingWhenProfileIncomplete: 'all_charging',
  },
  flags: {
    no_payment_if_profile_incomplete: false,
    no_payment_if_email_not_verified: false,
    no_payment_if_phone_not_verified: false,
    no_service_if_email_not_verified: false,
    no_service_if_phone_not_verified: false,
    allow_user_to_add_partner: false,
    allow_user_to_remove_own_account: true,
  },
  labels: {
    addPartnerLabel: {
      en: 'Employer',
      ar: 'جهة العمل',
      de: 'Arbeitgeber',
      'nb-NO': 'Arbeidsgiver',
    },
  },
};
