import { useGetLoginAndSignupSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { AuthenticationType } from '@/platform/backend-client';

/** How drivers sign in here, and the login link that this one last asked for. */
export function useLoginType() {
  const { data, isFetching, refetch } = useGetLoginAndSignupSettingsQuery();
  const { email, createdAt, lifetimeInMinutes } = data?.activeLoginLink ?? {};
  return {
    loginType: data && toKnownType(data.loginType),
    email,
    createdAtLoginLink: createdAt,
    lifetimeInMinutes,
    isFetching,
    refetch,
  };
}

/** Whatever else an operator offers, his drivers have passwords. */
const toKnownType = (type: unknown) =>
  Object.values(AuthenticationType).find((known) => known === type) ?? AuthenticationType.None;
