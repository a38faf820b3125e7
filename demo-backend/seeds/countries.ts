/*
 * Lists by country code what departs from the common settings, so that choosing a country shows
 * another way to sign in or to pay. A country without an entry, such as HU, has nothing of its
 * own. The entries are partial trees: they name the changed leaves and leave out their neighbours.
 */
import type {
  GlobalSettingsSchema,
  LoginAndSignupSettingSchema,
  PaymentsSettingsSchema,
  ProfileFieldsSchema,
} from '@/platform/backend-client';

import type { Part } from '../world/overlay';

export interface CountrySettings {
  /**
   * NL gives `passwordPolicy` under `auth` and says nothing of `thirdParty`, which the common
   * settings fill in.
   */
  global?: Part<GlobalSettingsSchema>;
  payments?: Part<PaymentsSettingsSchema>;
  /**
   * BG signs in by link, DE by link and password, LT by single sign-on.
   */
  loginAndSignup?: Part<LoginAndSignupSettingSchema>;
  user?: Part<ProfileFieldsSchema>;
  /** Guests say whom to bill before they charge. */
  isGuestInvoiceRequired?: boolean;
}

/** What differs from the operator's common settings. */
export const countries: Record<string, CountrySettings> = {
  NL: {
    global: {
      auth: {
        passwordPolicy: {
          passwordLength: 8,
          useCapitalLetters: true,
          useDigits: true,
          useSpecialCharacters: true,
        },
      },
      features: {
        terms: { isTOUEnabledForUnregisteredUsers: true },
        vouchers: { isEnabled: true },
      },
    },
  },
  BG: { loginAndSignup: { loginType: 'login_link' } },
  DE: {
    global: { features: { receipts: { canAdHocSkipEmail: true } } },
    loginAndSignup: { loginType: 'login_link_and_password' },
    payments: { paymentProcessor: { type: 'Stripe', publishableKey: 'pk_test_demo' } },
    isGuestInvoiceRequired: true,
  },
  LT: {
    loginAndSignup: {
      loginType: 'sso',
      ssoDetails: { type: 'auth0', loginUrl: 'login.demo.test', clientId: 'demo-sso' },
    },
    payments: { receiptIssuePeriod: 'monthly' },
  },
  US: {
    payments: { strategy: 'minimum_balance', doNotAllowPaymentMethod: true },
    user: { fields: { state: 'required' } },
  },
};
