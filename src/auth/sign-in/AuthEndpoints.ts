import { EmbeddedWebAppEndpointsTag } from '@/backend/embedded-web-app/EmbeddedWebAppEndpoints';
import { TermsApiTag } from '@/backend/terms/TermsEndpoints';
import { api, toCacheResult, whenTurnsAreOver, withOutcome } from '@/core/api';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { watchLogin } from '@/core/authentication/ofLogin';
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

/** The code that has brought the last login, if one has. */
let redeemed: { code?: string; accessToken?: string } = {};

/** A code works once. Where only what follows the login has failed, the next try goes on with its token. */
function recallToken({ loginLinkCode: code }: LoginRequest) {
  const { token } = AuthenticationService.getLastSignIn();
  const isRedeemed = code && code === redeemed.code && token?.accessToken === redeemed.accessToken;
  return isRedeemed ? token : undefined;
}

/** Who signs in here is signed in for the app only when `isAuthenticated` is set as well. */
export const AuthEndpoints = api
  .enhanceEndpoints({ addTagTypes: [SettingsApiTag.Billing] })
  .injectEndpoints({
    endpoints: (build) => ({
      login: build.mutation<{ isAuthenticated: true }, LoginRequest>({
        queryFn: (request, { dispatch, getState, signal }) =>
          toCacheResult(async () => {
            const { data: settings } = getLoginAndSignupSettings.select()(getState() as RootState);
            const token =
              recallToken(request) ??
              (await loginServiceProvider(request, settings?.ssoDetails, signal));
            if (!token) throw new MissingTokenError(translateKey('login:missing-token'));

            const { type = LoginGrantTypeEnum.Password, loginLinkCode: code } = request;
            AuthenticationService.setAuthenticated(token, dispatch, type);
            redeemed = { code, accessToken: token.accessToken };
            // Both depend on the user, so they are asked for with his token.
            dispatch(
              api.util.invalidateTags([
                TermsApiTag.Terms,
                EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps,
              ]),
            );
            return { isAuthenticated: true };
          }),
        invalidatesTags: [SettingsApiTag.Billing],
      }),

      adHocLogin: build.mutation<true, void>({
        queryFn: (_, { dispatch, signal }) =>
          toCacheResult(async () => {
            const token = await mobileSDK.acquireAdHocToken(signal);
            AuthenticationService.setAuthenticated(token, dispatch, null);
            AuthStorage.setIsAdHoc(true);
            return true as const;
          }),
        invalidatesTags: [SettingsApiTag.Billing],
      }),

      register: build.mutation<{ isAuthenticated: true }, Registration>({
        queryFn: withOutcome(({ email, password, terms }, { dispatch, getState, signal }) => {
          const state = getState() as RootState;
          const enter = (token: OAuth2Token) => {
            AuthenticationService.setAuthenticated(token, dispatch, LoginGrantTypeEnum.Password);
            dispatch(api.util.invalidateTags([SettingsApiTag.Global]));
            return { isAuthenticated: true as const };
          };
          return {
            once: `account of ${email}`,
            write: async () => {
              const country = selectOperatorCountry(state) ?? '';
              const language = selectUserLanguage(state);
              return enter(
                await mobileSDK.register(email, password, country, terms, language, signal),
              );
            },
            read: () => tryPassword(email, password, signal),
            find: (token?: OAuth2Token) => token && enter(token),
          };
        }),
        invalidatesTags: [SettingsApiTag.Billing],
      }),

      logout: build.mutation<string, { providerServiceLogout: () => Promise<unknown> }>({
        queryFn: ({ providerServiceLogout }, { dispatch }) =>
          toCacheResult(async () => {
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
          const { data: earlier } = getLoginAndSignupSettings.select()(getState() as RootState);
          const show = (link: LoginLinkDataSchema) => {
            dispatch(showLoginLink(link));
            return link;
          };
          return {
            once: `login link to ${email}`,
            write: async () => show(await mobileSDK.registration().createLoginLink({ email })),
            read: () => mobileSDK.settings().getSettingLoginAndSignup(),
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

const showLoginLink = (activeLoginLink: LoginLinkDataSchema) =>
  SettingsEndpoints.util.updateQueryData('getLoginAndSignupSettings', undefined, (settings) => {
    settings.activeLoginLink = activeLoginLink;
  });
