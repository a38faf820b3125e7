/*
 * Fetches a new login's first answers with its own token, while the store still knows nothing of
 * that login, then moves the app over to it step by step. Profile, payment methods, active
 * session, terms and payment settings are asked for side by side, and one failure rejects them
 * all. After that the order matters: the token first, then the answers, then the profile, and the
 * authenticated flag last.
 */
import { EmbeddedWebAppEndpointsTag } from '@/backend/embedded-web-app/EmbeddedWebAppEndpoints';
import { InvoiceApiTag } from '@/backend/invoice/InvoiceEndpoints';
import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import {
  askForProfile,
  ProfileEndpoints,
  receiveProfile,
} from '@/backend/profile/ProfileEndpoints';
import { SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';
import type { TypePostSignUp } from '@/backend/user-setup/userSetupRules';
import { decideSetUp } from '@/backend/user-setup/useShouldShowPostSignUpFlow';
import { api, putAnswer } from '@/core/api';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { setIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { watchLogin } from '@/core/authentication/ofLogin';
import { mobileSDK } from '@/core/backend-client';
import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { SettingsApiTag } from '@/core/settings/SettingsEndpoints';
import type { AppDispatch, RootState } from '@/core/store';
import { checkForUpgrade } from '@/core/upgrade/useUpgrade';
import { loginIsOver, type OAuth2Token } from '@/platform/backend-client';

const { getPaymentMethods, getPaymentSettings } = PaymentsEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const { getActiveSession } = SessionEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;

interface NewLogin {
  token: OAuth2Token;
  provider: string;
  type?: TypePostSignUp;
  /** He turns away: it signs nobody in any more. */
  signal: AbortSignal;
}

/**
 * Makes a driver of whoever has this token, once there is all that his first screens need. Until then nobody else
 * knows of it: whatever fails, the phone is still whose it was.
 */
export const letIn =
  ({ token, provider, type, signal }: NewLogin) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    // Null becomes undefined, and the same value serves for the payment settings request and for
    // storing its answer below; with two different values the answer would be filed under the
    // wrong country.
    const country = selectOperatorCountry(getState()) ?? undefined;
    const own = mobileSDK.as(token);
    const [person, methods, charge, terms, billing] = await Promise.all([
      askForProfile(own),
      own.payment().getProfilePaymentMethods(),
      own.sessions().getSessionActive(),
      own.content().getTerms(country ?? ''),
      own.settings().getSettingPayments(country),
      dispatch(checkForUpgrade()),
    ]);
    // He may have turned away during the requests. Nothing of this login is stored yet, so the
    // throw leaves the earlier state as it stands.
    if (signal.aborted) throw loginIsOver();

    AuthenticationService.setAuthenticated(token, dispatch, provider);
    // Begun only after the token is set, and asked after the wait for the profile: a login that
    // ended meanwhile must not have its profile and flag written.
    const isOver = watchLogin();
    dispatch(putAnswer(getPaymentMethods, undefined, methods));
    dispatch(putAnswer(getActiveSession, undefined, charge));
    dispatch(putAnswer(getTerms, undefined, terms));
    dispatch(putAnswer(getPaymentSettings, country, billing));
    // The app opens in his language.
    const profile = await receiveProfile(person, { dispatch, getState });
    if (isOver()) throw loginIsOver();
    dispatch(putAnswer(getProfile, undefined, profile));
    dispatch(decideSetUp(profile, methods, type));
    // Last, so that whoever waits for this flag finds the answers and the profile already
    // dispatched.
    dispatch(setIsAuthenticated(true));
    // What also depends on the user, and isn't needed at once.
    dispatch(
      api.util.invalidateTags([
        SettingsApiTag.Global,
        SettingsApiTag.Billing,
        EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps,
        InvoiceApiTag.GetInvoiceDetails,
      ]),
    );
  };
