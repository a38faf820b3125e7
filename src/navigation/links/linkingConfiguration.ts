import {
  findFocusedRoute,
  getActionFromState,
  getStateFromPath,
  type InitialState,
  type PathConfigMap,
} from '@react-navigation/native';

import { backendConfiguration } from '@/core/configuration';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { RegexMatchers } from '@/core/navigation/RegexMatchers';
import { ScreenName } from '@/core/ScreenName';
import { pageOrigin } from '@/platform/page-origin';

const { public: host } = backendConfiguration.host;
const webAddress = `https://${host}/`;

/** What the app's links begin with. In a browser, they can be typed behind the app's own address. */
const prefixes = [`${host}://`, webAddress, ...(pageOrigin ? [`${pageOrigin}/`] : [])];

/** Who follows links: the sign-in, and what drivers and guests see. */
export type Branch = 'authentication' | 'main';

/**
 * The inner path that a pattern leads to. The first that is found anywhere in a link counts, and what
 * its group holds follows the path.
 */
const deepLinkToInternal: Record<Branch, [regex: RegExp, inner: string][]> = {
  authentication: [
    [RegexMatchers.PendingLoginLink, 'loginLink/'],
    [RegexMatchers.ResetPassword, 'reset/'],
  ],
  main: [
    [RegexMatchers.PublicPrivateCharging, 'scanQR/'],
    [RegexMatchers.Voucher, 'redeemVoucher/'],
    [RegexMatchers.Voucher_V2, 'redeemVoucher/'],
    [RegexMatchers.UserProfile, 'user'],
    [RegexMatchers.PaymentMethods, 'payments'],
    [RegexMatchers.TopUpPackages, 'myBalance/topUpBalance/'],
    [RegexMatchers.BalanceHistory, 'myBalance'],
    [RegexMatchers.ChargingHistory, 'chargingHistory'],
    [RegexMatchers.Settings, 'settings'],
    [RegexMatchers.TermsOfService, 'termsOfService/'],
    [RegexMatchers.SessionSummary, 'chargingHistory/sessionSummary/'],
    [RegexMatchers.PartnerInvite, 'acceptPartnerInvite/'],
    [RegexMatchers.PendingLoginLink, 'user/loginLink/'],
  ],
};

/** The inner paths. Each is a link as well. */
const screens: Record<Branch, PathConfigMap<AppParamList>> = {
  authentication: {
    AuthDrawer: {
      screens: { PendingLoginLink: 'loginLink/:loginCode', ResetPassword: 'reset/:resetCode' },
    },
  },
  main: {
    HomeDrawer: {
      path: '',
      screens: {
        VerifyEmail: 'verifyEmail/:emailLink',
        HomeTabs: { path: '', screens: { ScanQR: 'scanQR/:qrCode?', Help: 'help' } },
        UserStack: {
          path: 'user',
          initialRouteName: 'UserProfile',
          screens: {
            UserProfile: '',
            UserDetails: 'details',
            UserInvoice: 'invoice',
            ChangePassword: 'changePassword',
            PendingLoginLink: 'loginLink/:loginCode',
          },
        },
        PaymentsStack: {
          path: 'payments',
          initialRouteName: 'PaymentMethods',
          screens: { PaymentMethods: '' },
        },
        MyBalanceStack: {
          path: 'myBalance',
          initialRouteName: 'MyBalance',
          screens: {
            MyBalance: '',
            TopUpBalance: 'topUpBalance/:packageId?/:paymentId?',
            AutoTopUp: 'autoTopUp',
            UserInvoice: 'userInvoice',
          },
        },
        Settings: 'settings',
        Favorites: 'favorites',
        ViewTermsOfServiceStack: {
          path: 'termsOfService',
          initialRouteName: 'ViewTermsOfService',
          screens: { ViewTermsOfService: ':termId?' },
        },
        ChargingHistoryStack: {
          path: 'chargingHistory',
          initialRouteName: 'ChargingHistory',
          screens: { ChargingHistory: '', SessionSummary: 'sessionSummary/:sessionId' },
        },
        RedeemVoucher: 'redeemVoucher/:voucher?',
        AcceptPartnerInvite: 'acceptPartnerInvite/:code',
      },
    },
  },
};

/** Which links the app knows, who may follow them, and where they lead. */
export const linkingConfiguration = {
  /** Banks and identity providers lead back into the app by links of their own. */
  isOperatorLink: (link: string) => prefixes.some((start) => link.startsWith(start)),

  /** What a navigator does for a link. Nothing, where it knows none like it. */
  getAction(link: string, branch: Branch, isSignedIn = false) {
    const prefix = prefixes.find((start) => link.startsWith(start));
    if (!prefix) return undefined;
    const config = { screens: screens[branch] };
    try {
      const state = getStateFromPath(toInternalPath(link.slice(prefix.length), branch), config);
      if (!state || (isSignedIn && shouldSkipLoginLink(state))) return undefined;
      return getActionFromState(state, config);
    } catch {
      // It holds what is no text.
      return undefined;
    }
  },
};

/** Any page of the web could sign a driver in to a stranger's account. */
const shouldSkipLoginLink = (state: InitialState) =>
  findFocusedRoute(state)?.name === ScreenName.PendingLoginLink;

function toInternalPath(path: string, branch: Branch) {
  const [plainPath = ''] = path.split(/[?#]/);
  if (branch === 'main' && RegexMatchers.VerifyEmail.test(plainPath)) {
    // It is signed: the operator gets it back as it came.
    return `verifyEmail/${encodeURIComponent(webAddress + path)}`;
  }
  // Throws where it is malformed, whatever the rules make of it.
  decodeURIComponent(plainPath);
  for (const [regex, inner] of deepLinkToInternal[branch]) {
    const match = regex.exec(plainPath);
    if (match) return inner + (match[1] ?? '');
  }
  return plainPath;
}
