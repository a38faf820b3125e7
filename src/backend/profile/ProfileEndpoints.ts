/*
 * Reads and writes the signed-in user's profile through the shared RTK Query api. A read asks for
 * the profile and the user settings together, puts the profile's language in force and leaves both
 * merged in the getProfile cache entry. Writes wrapped in withOutcome bring a write, a read and a
 * find: after a failure, the read looks up what the backend holds now, and the find decides
 * whether the change arrived after all. Reads and writes share two records: languageChoice keeps
 * an older profile from undoing a newer language, and newsOf holds what a failed press goes back
 * to.
 */
import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import {
  afterSuccess,
  api,
  holds,
  inTurn,
  isBeingRead,
  isRefused,
  optimistic,
  readAnew,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { selectIsAuthenticated, selectProvider } from '@/core/authentication/authenticationSlice';
import { GoogleAuthenticationService } from '@/core/authentication/GoogleAuthenticationService';
import { ofLogin, watchLogin } from '@/core/authentication/ofLogin';
import { tryPassword } from '@/core/authentication/tryPassword';
import { mobileSDK } from '@/core/backend-client';
import { writeProfile } from '@/core/backend-client/writeProfile';
import { backendConfiguration } from '@/core/configuration';
import { AppSettingsService } from '@/core/language/AppSettingsService';
import { wouldLoseTyping } from '@/core/language/openForms';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { UserStorage } from '@/core/storage';
import type { AppDispatch, RootState } from '@/core/store';
import {
  loginIsOver,
  LoginTypeEnum,
  type ProfileSchema,
  type ResendVerifyTypeEnum,
  type SDK,
  type UpdateProfileEmailRequestBodySchema,
  type UpdateProfileSchema,
} from '@/platform/backend-client';
import { DEFAULT_LANGUAGE } from '@/translations';

import { mergeEdit, readBeneath, type Edit } from '../mergeEdit';
import { listAttributes } from './listAttributes';
import { readGlobalSettings, speakLanguageOfProfile } from './speakLanguageOfProfile';

export const ProfileApiTag = { Profile: 'Profile', ExportUrl: 'ExportUrl' } as const;

const { id: clientId, secret: clientSecret } = backendConfiguration.oauth;

/** A profile that was asked for until then may not know the language that the driver has chosen here. */
const languageChoice = ofLogin(() => ({ madeAt: 0 }));

/** Whether the backend knows that the driver wants news, and the last press that changes it. */
const newsOf = ofLogin(() => ({ isWanted: false, press: {} }));

/**
 * Extract keeps those members of the union that carry a string oldPassword, so a change without
 * the present password doesn't compile.
 */
export type PasswordChange = Extract<UpdateProfileSchema, { oldPassword: string }>;
type NewsConsent = Pick<ProfileSchema, 'receiveNewsAndPromotions'>;

export const ProfileEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ProfileApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Also puts the language of the profile in force. */
      getProfile: build.query<ProfileSchema, void>({
        queryFn: (_, cache) =>
          toCacheResult(async () => receiveProfile(await askForProfile(mobileSDK), cache)),
        providesTags: [ProfileApiTag.Profile],
      }),

      updateProfile: build.mutation<unknown, Edit>({
        queryFn: withOutcome((edit, { dispatch, getState }) => ({
          write: async () => {
            // The profile must be in the cache before an edit is sent: the assertion is for the
            // compiler and checks nothing at run time.
            const shown = selectProfile(getState() as RootState)!;
            const profile = await readBeneath(mobileSDK.profile().getProfile(), shown);
            // The names come from the cached profile, but the values from the one just read. So
            // the write carries every attribute that isn't disabled, and a first name saved on
            // another phone since then goes back unchanged beside the edited city.
            const asked = listAttributes(shown).map((name) => [name, profile[name]]);
            const saved = mergeEdit(Object.fromEntries(asked), edit);
            const answer = await writeProfile(saved);
            // Comes after the awaited write, so a refused edit doesn't show in the cache.
            dispatch(changeProfile(saved));
            return answer;
          },
          read: () => readProfile(dispatch),
          // The edit is merged into the profile just read. If that changes nothing, the edit has
          // arrived, and the profile itself serves as the truthy result; otherwise false lets the
          // failure stand.
          find: (profile: ProfileSchema) => holds(profile, mergeEdit(profile, edit)) && profile,
        })),
        invalidatesTags: afterSuccess(ProfileApiTag.Profile),
      }),

      changePassword: build.mutation<unknown, PasswordChange>({
        queryFn: withOutcome<PasswordChange, unknown, unknown>((change, { getState }) => ({
          write: () => writeProfile(change),
          // After a refusal a sign-in would succeed with the present password, where that was chosen again.
          read: async (failure) =>
            !isRefused(failure) &&
            tryPassword(selectEmail(getState() as RootState), change.password),
          // The result of the read is the verdict itself: false after a refusal, otherwise
          // whatever the attempt to sign in with the new password gave.
          find: (login) => login,
        })),
        invalidatesTags: afterSuccess(ProfileApiTag.Profile),
      }),

      /** Where a guest gets his receipt. */
      updateAdHocEmail: build.mutation<unknown, UpdateProfileEmailRequestBodySchema>({
        queryFn: withOutcome((receipt, { dispatch }) => ({
          write: () => mobileSDK.profile().updateProfileEmail(receipt),
          read: () => readProfile(dispatch),
          // Who wants no receipt has given no address.
          find: (profile: ProfileSchema) =>
            holds(profile, { email: receipt.sendEmail ? receipt.email : '' }),
        })),
        invalidatesTags: afterSuccess(ProfileApiTag.Profile),
      }),

      verifyProfile: build.mutation<unknown, { code: string; type: ResendVerifyTypeEnum }>({
        queryFn: withOutcome((proof, { dispatch }) => ({
          write: () => mobileSDK.profile().createProfileVerify(proof),
          // The field to check is built from the type: 'email' leads to email_verified_at, and
          // null there means that the code didn't count.
          read: () => readProfile(dispatch),
          // The link of the mail may have been first.
          find: (profile: ProfileSchema) => !!profile[`${proof.type}_verified_at`],
        })),
        invalidatesTags: afterSuccess(ProfileApiTag.Profile),
      }),

      resendCode: build.mutation<'success', ResendVerifyTypeEnum>({
        queryFn: (type) =>
          toCacheResult(async () => {
            await mobileSDK.profile().createProfileResendCode({ type });
            return 'success' as const;
          }),
      }),

      deleteProfile: build.mutation<'profile deleted', void>({
        queryFn: withOutcome((_, { dispatch, getState }) => {
          // Taken once at the start, so provider and address stay those of the login that asked
          // for the deletion, even if the state changes while requests run.
          const state = getState() as RootState;
          const email = selectEmail(state);
          const isOver = watchLogin();
          // Both ways to success end here: the write that was answered, and the lookup that finds
          // the account gone after a lost answer.
          const leave = () => {
            // Somebody else may have signed in since.
            if (!isOver()) AuthenticationService.resetAppState(dispatch);
            return 'profile deleted' as const;
          };
          return {
            write: async () => {
              // The Google logout comes before the deletion. If it rejects, nothing is deleted; if
              // the deletion is refused afterwards, the Google logout has already happened.
              if (selectProvider(state) === LoginTypeEnum.Google) {
                await GoogleAuthenticationService().logout();
              }
              // The logout above may have taken a while. Without this check right before the
              // request, the deletion could go out under the next login.
              if (isOver()) throw loginIsOver();
              await mobileSDK.profile().deleteProfile();
              return leave();
            },
            // Looks the account up by address and client instead of reading the profile, which
            // can't be expected to answer once the account is gone.
            read: async () => {
              if (!email) throw new Error('Nothing to look the account up by');
              return mobileSDK.profile().createProfileExists({ email, clientId, clientSecret });
            },
            // An account that still exists gives false, and the failure stands. One that is gone
            // runs the same sign-out as an answered write.
            find: ({ exists }: { exists: boolean }) => !exists && leave(),
          };
        }),
      }),

      /** The address of a file with all that the operator knows of the user. */
      getExportUrl: build.query<string, void>({
        queryFn: () => toCacheResult(async () => (await mobileSDK.profile().getExportCreate()).url),
        providesTags: [ProfileApiTag.ExportUrl],
      }),

      updateLanguage: build.mutation<true, string>({
        queryFn: (tag, cache) =>
          toCacheResult(async () => {
            const isOver = watchLogin();
            const choice = languageChoice();
            // While the change runs, no profile can put its language in force, because
            // receiveProfile compares askedAt >= madeAt and no time reaches Infinity.
            choice.madeAt = Infinity;
            try {
              const settings = await readGlobalSettings(cache);
              if (isOver()) throw loginIsOver();
              // Missing settings don't stop the driver's own choice; it goes ahead without a
              // custom locale code. speakLanguageOfProfile, by contrast, does nothing without
              // settings.
              await AppSettingsService.changeUserLanguage(
                tag,
                selectIsAuthenticated(cache.getState() as RootState),
                settings?.translations.customLocaleCode,
                cache.dispatch,
              );
            } finally {
              // Runs after a failure too, or Infinity would stay and block the language of later
              // profiles. With a choice finished at 5000, a profile asked for at 4900 is passed
              // over, and one asked for at 5000 counts.
              choice.madeAt = Date.now();
            }
            return true as const;
          }),
      }),

      updateNewsAndPromotions: build.mutation<NewsConsent, boolean>({
        queryFn: inTurn(
          withOutcome((isWanted, { dispatch }) => ({
            write: async () => {
              const answer = await writeProfile({ receiveNewsAndPromotions: isWanted });
              // Set after the answer, so it holds what the backend has confirmed. showNewsConsent
              // goes back to this value.
              newsOf().isWanted = isWanted;
              return { receiveNewsAndPromotions: answer.receiveNewsAndPromotions };
            },
            read: () => readProfile(dispatch),
            // The value is wrapped in an object because the wish may be false: a bare false would
            // look like "not found", while { receiveNewsAndPromotions: false } is truthy.
            find: ({ receiveNewsAndPromotions }: ProfileSchema) =>
              receiveNewsAndPromotions === isWanted && { receiveNewsAndPromotions },
          })),
          () => 'news',
        ),
        onQueryStarted: optimistic(
          { name: 'getProfile', tag: ProfileApiTag.Profile },
          showNewsConsent,
        ),
      }),
    }),
  });

export const {
  useChangePasswordMutation,
  useDeleteProfileMutation,
  useGetProfileQuery,
  useLazyGetExportUrlQuery,
  useLazyGetProfileQuery,
  useResendCodeMutation,
  useUpdateAdHocEmailMutation,
  useUpdateLanguageMutation,
  useUpdateNewsAndPromotionsMutation,
  useUpdateProfileMutation,
  useVerifyProfileMutation,
} = ProfileEndpoints;

/** Of whoever the client asks for. */
export async function askForProfile(client: Pick<SDK, 'profile' | 'settings'>) {
  // Noted before the requests leave. A language chosen while they are on their way is then the
  // later one and wins.
  const askedAt = Date.now();
  // Both run side by side, and if either fails, the whole read fails.
  const [answer, { profileFields }] = await Promise.all([
    client.profile().getProfile(),
    client.settings().getSettingUser(),
  ]);
  return { askedAt, answer, profileFields };
}

/** Puts the language in force that it names. */
export async function receiveProfile(
  { askedAt, answer, profileFields }: Awaited<ReturnType<typeof askForProfile>>,
  cache: Pick<BaseQueryApi, 'dispatch' | 'getState'>,
): Promise<ProfileSchema> {
  newsOf().isWanted = !!answer.receiveNewsAndPromotions;
  const state = cache.getState() as RootState;
  const isUnheard = UserStorage.getIsLanguageUnheard();
  // While the language is marked as unheard, the one set in the app replaces the profile's.
  // isNoted then comes out false below, so speakLanguageOfProfile passes it on to the backend if
  // the operator offers it.
  const locale = isUnheard ? selectUserLanguage(state) : answer.locale || DEFAULT_LANGUAGE;
  const profile = AppSettingsService.mapLocale({ ...answer, locale }, locale, ['locale']);
  const earlier = selectProfile(state);
  // A later read finds him done. The form of a sign-in was sent before the first.
  const isToWait = !!earlier && wouldLoseTyping(profile.locale);
  if (!profile.isAdHoc && !isToWait && askedAt >= languageChoice().madeAt) {
    // The first read has it noted. Later ones, as of each waking, write only what has changed.
    const isNoted = !isUnheard && earlier?.locale === profile.locale;
    // Awaited, so the language is in force before the profile reaches the cache and the screens
    // that show it.
    await speakLanguageOfProfile(profile.locale, isNoted, cache);
  }
  // The later spread wins: where both have an attribute of the same name, the one from the user
  // settings stays.
  return { ...profile, ...profileFields };
}

export function readProfile(dispatch: AppDispatch): Promise<ProfileSchema> {
  return readAnew(ProfileEndpoints.endpoints.getProfile, undefined, dispatch);
}

/**
 * Undefined until a first read has succeeded, so callers must cope with a missing profile.
 */
export const selectProfile = (state: RootState): ProfileSchema | undefined =>
  ProfileEndpoints.endpoints.getProfile.select()(state).data;

/** Shows what has become known before the next profile comes. */
export const changeProfile =
  (changes: Partial<ProfileSchema>) => (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(
      ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
        Object.assign(profile, changes);
      }),
    );
    // A charge's end has the profile read, and is paid only then: that answer would be the older one.
    if (isBeingRead('getProfile', getState())) {
      dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
    }
  };

const selectEmail = (state: RootState) => selectProfile(state)?.email ?? '';

/**
 * Shows the press at once and returns the function that takes it back. Each press leaves a new
 * object as its mark. For on, then off, with both refused: taking back the first does nothing,
 * since the mark is the second's; taking back the second shows the last confirmed value.
 */
function showNewsConsent(isWanted: boolean, dispatch: AppDispatch): () => void {
  const show = (isOn: boolean) =>
    void dispatch(
      ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
        // This needs the block body: as a bare expression the arrow would return the boolean, and
        // Immer throws when a recipe both changes its draft and returns another value.
        profile.receiveNewsAndPromotions = isOn;
      }),
    );
  const news = newsOf();
  const press = (news.press = {});
  show(isWanted);
  return () => {
    // A later press is still to be answered.
    if (news.press === press) show(news.isWanted);
  };
}
