import { api } from '@/core/api';
import { backendConfiguration } from '@/core/configuration';
import type { AppDispatch, RootState } from '@/core/store';
import { pageOrigin } from '@/platform/page-origin';

import { isVerified } from '../user-setup/userSetupRules';
import { changeProfile, readProfile, selectProfile } from './ProfileEndpoints';

export const ProfileVerifyApiTag = { ProfileVerify: 'ProfileVerify' } as const;

const publicHost = `https://${backendConfiguration.host.public}`;

/** Anybody can make the app open a link: it asks no address but the operator's for such links. */
const isVerificationLink = (link: string) =>
  URL.canParse(link) && new URL(link).href.startsWith(`${publicHost}/public/profile/verify/email/`);

export const ProfileVerifyEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ProfileVerifyApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Follows the link of the mail that wants to know whether the address is the driver's. */
      sendVerifyEmailLink: build.query<string, string>({
        async queryFn(link, { dispatch, getState }, _options, ask) {
          if (!isVerificationLink(link)) return { error: 'This is no verification link' };
          const before = selectProfile(getState() as RootState);
          // In a browser, the server that the app came from is the operator.
          const url = pageOrigin ? link.replace(publicHost, pageOrigin) : link;
          const { data, error } = await ask({ url, responseHandler: 'text' });
          // Only the answer may have got lost. Then a second request is refused.
          const hasFailed =
            error && (isVerified(before, 'email') || !(await isVerifiedNow(dispatch)));
          if (hasFailed) return { error };
          if (!error) dispatch(changeProfile({ email_verified_at: `${Date.now()}` }));
          return { data: (data ?? '') as string };
        },
        providesTags: [ProfileVerifyApiTag.ProfileVerify],
      }),
    }),
  });

export const { useLazySendVerifyEmailLinkQuery } = ProfileVerifyEndpoints;

const isVerifiedNow = (dispatch: AppDispatch) =>
  readProfile(dispatch).then(
    (profile) => isVerified(profile, 'email'),
    () => false,
  );
