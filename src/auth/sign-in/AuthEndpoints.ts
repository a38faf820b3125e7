/*
 * Adds the calls that begin and end a login to the shared api. `login` and `register` first get a
 * token and then hand it to `letIn`; what they have got so far stays in `halfWay`, so that a retry
 * repeats only the failed part. Registering, login links and password resets go through
 * `withOutcome`, which takes a `write` and, for a lost answer, a `read` and a `find`. Elsewhere
 * `toCacheResult` turns a thrown error into the mutation's error.
 */
import { TypePostSignUp } from '@/backend/user-setup/userSetupRules';
import { api, toCacheResult, whenTurnsAreOver, withOutcome } from '@/core/api';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { ofLogin, watchLogin } from '@/core/authentication/ofLogin';
import { tryPassword } from '@/core/authentication/tryPassword';
import { mobileSDK } from '@/core/backend-client';
import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { SettingsApiTag, SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { AuthStorage } from '@/core/storage';
import type { RootState } from '@/core/store';
import {
  LoginGrantTypeEnum,
  type ForgottenPasswordSchema,
  type LoginAndSignupSettingSchema,
  type LoginLinkDataSchema,
  type OAuth2Token,
  type ProfileExistPayload,
  type ResetPasswordAppSchema,
} from '@/platform/backend-client';
import { translateKey } from '@/translations';

import { letIn } from './letIn';
import { loginServiceProvider, type LoginRequest } from './loginServiceProvider';

const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;

export const SUCCESSFULLY_LOGGED_OUT = 'Successfully logged out';
export const SUCCESSFULLY_SENT_FORGOTTEN_PASSWORD = 'Successfully send forgotten password';
export const SUCCESSFULLY_RESET_PASSWORD = 'Successfully reset password';

/** The provider has nothing to give: the user has closed its page, or there is none. */
export class MissingTokenError extends Error {}

interface Registration {
  email: string;
  password: string;
  terms?: unknown;
}

/** An account is made once, and a code works once. Where only what follows has failed, the next try goes on. */
const halfWay = ofLogin((): { account?: string; code?: string; token?: OAuth2Token } => ({}));

/**
 * Makes the account, or signs in to it if an earlier try with this email got that far. `read`
 * tries the password, and a token shows that the account is there although the answer to `write`
 * was lost.
 */
const makeAccount = withOutcome(
  ({ email, password, terms }: Registration, { getState, signal }) => {
    const state = getState() as RootState;
    const country = selectOperatorCountry(state) ?? '';
    const language = selectUserLanguage(state);
    return {
      once: `account of ${email}`,
      write: () =>
        email === halfWay().account
          ? mobileSDK.acquireToken(email, password, signal)
          : mobileSDK.register(email, password, country, terms, language, signal),
      read: () => tryPassword(email, password, signal),
      find: (token?: OAuth2Token) => token,
    };
  },
);

/**
 * `adHocLogin` invalidates the Billing tag, which the api has to know first.
 */
export const AuthEndpoints = api
  .enhanceEndpoints({ addTagTypes: [SettingsApiTag.Billing] })
  .injectEndpoints({
    endpoints: (build) => ({
      login: build.mutation<{ isAuthenticated: true }, LoginRequest>({
        queryFn: (request, { dispatch, getState, signal }) =>
          toCacheResult(async () => {
            // Looked up without fetching: before the settings are read there are no `ssoDetails`.
            const { data: settings } = getLoginAndSignupSettings.select()(getState() as RootState);
            const { type: provider = LoginGrantTypeEnum.Password, loginLinkCode: code } = request;
            const earlier = halfWay();
            // Say a code was exchanged, but `letIn` then failed: the second try finds the same
            // code in `earlier` and takes its token instead of spending the code again. Another
            // code goes to the provider.
            const token =
              code && code === earlier.code
                ? earlier.token
                : await loginServiceProvider(request, settings?.ssoDetails, signal);
            if (!token) throw new MissingTokenError(translateKey('login:missing-token'));
            // Kept before `letIn`, or a failure there would lose the token along with the code.
            if (code) Object.assign(earlier, { code, token });
            await dispatch(letIn({ token, provider, signal }));
            return { isAuthenticated: true };
          }),
      }),

      adHocLogin: build.mutation<true, void>({
        queryFn: (_, { dispatch, signal }) =>
          toCacheResult(async () => {
            const token = await mobileSDK.acquireAdHocToken(signal);
            AuthenticationService.setAuthenticated(token, dispatch, null);
            // Set last, so that a failure before it leaves no ad-hoc mark behind.
            AuthStorage.setIsAdHoc(true);
            return true as const;
          }),
        invalidatesTags: [SettingsApiTag.Billing],
      }),

      register: build.mutation<{ isAuthenticated: true }, Registration>({
        queryFn: async (account, cache) => {
          const made = await makeAccount(account, cache);
          if (!('data' in made)) return made;
          const token = made.data;
          // From here the account exists. If `letIn` fails, the next try with this email signs in
          // with the password instead of registering again.
          halfWay().account = account.email;
          return toCacheResult(async () => {
            const { Password: provider } = LoginGrantTypeEnum;
            const type = TypePostSignUp.Register;
            await cache.dispatch(letIn({ token, provider, type, signal: cache.signal }));
            return { isAuthenticated: true };
          });
        },
      }),

      logout: build.mutation<string, { providerServiceLogout: () => Promise<unknown> }>({
        queryFn: ({ providerServiceLogout }, { dispatch }) =>
          toCacheResult(async () => {
            // Has to be taken before the first wait, so that it watches the login that is being
            // ended.
            const isOver = watchLogin();
            await whenTurnsAreOver();
            await providerServiceLogout();
            // Somebody else may have signed in since.
            if (!isOver()) AuthenticationService.resetAppState(dispatch);
            return SUCCESSFULLY_LOGGED_OUT;
          }),
      }),

      createLoginLink: build.mutation<LoginLinkDataSchema, string>({
        queryFn: withOutcome((email, { dispatch, getState }) => {
          // The link known before the write. Without it, `find` could not tell an old link to the
          // same email from a new one.
          const { data: earlier } = getLoginAndSignupSettings.select()(getState() as RootState);
          const show = (link: LoginLinkDataSchema) => {
            dispatch(showLoginLink(link));
            return link;
          };
          return {
            once: `login link to ${email}`,
            write: async () => show(await mobileSDK.registration().createLoginLink({ email })),
            read: () => mobileSDK.settings().getSettingLoginAndSignup(),
            // If the cache holds a link made at 10:00, the same one read again counts as not made,
            // while one from 10:05 is new. Letter case in the email makes no difference, and no
            // link means no match.
            find: ({ activeLoginLink: link }: LoginAndSignupSettingSchema) =>
              link?.email.toLowerCase() === email.toLowerCase() &&
              link.createdAt !== earlier?.activeLoginLink?.createdAt &&
              show(link),
          };
        }),
      }),

      forgotPassword: build.mutation<string, ForgottenPasswordSchema>({
        queryFn: (request) =>
          toCacheResult(async () => {
            await mobileSDK.registration().createProfileForgottenPassword(request);
            return SUCCESSFULLY_SENT_FORGOTTEN_PASSWORD;
          }),
      }),

      resetPassword: build.mutation<string, ResetPasswordAppSchema>({
        queryFn: withOutcome((request) => ({
          write: async () => {
            await mobileSDK.registration().createPasswordReset(request);
            return SUCCESSFULLY_RESET_PASSWORD;
          },
          // After a lost answer the new password itself is tried: a token counts as proof, and the
          // code is not spent again.
          read: () => tryPassword(request.email, request.password),
          find: (login?: OAuth2Token) => login && SUCCESSFULLY_RESET_PASSWORD,
        })),
      }),

      profileExists: build.mutation<boolean, ProfileExistPayload>({
        queryFn: (request) =>
          toCacheResult(
            async () => (await mobileSDK.profile().createProfileExists(request)).exists,
          ),
      }),
    }),
  });

export const {
  useAdHocLoginMutation,
  useCreateLoginLinkMutation,
  useForgotPasswordMutation,
  useLoginMutation,
  useLogoutMutation,
  useProfileExistsMutation,
  useRegisterMutation,
  useResetPasswordMutation,
} = AuthEndpoints;

export const LOGOUT = 'logout';
/**
 * A mutation is selected by its request id or its `fixedCacheKey`, so this sees only a logout that
 * was started with `LOGOUT` as that key.
 */
export const selectIsLoggingOut = (state: RootState) =>
  AuthEndpoints.endpoints.logout.select(LOGOUT)(state).isLoading;

/**
 * `updateQueryData` changes an entry only if there is one, so nothing is stored before the
 * settings are read. `settings` is an Immer draft, so assigning to it is enough.
 */
const showLoginLink = (activeLoginLink: LoginLinkDataSchema) =>
  SettingsEndpoints.util.updateQueryData('getLoginAndSignupSettings', undefined, (settings) => {
    settings.activeLoginLink = activeLoginLink;
  });
