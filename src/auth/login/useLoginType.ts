import { useGetLoginAndSignupSettingsQuery } from '@/core/settings/SettingsEndpoints';

/** How drivers sign in here, and the login link that this one last asked for. */
export function useLoginType() {
  const { data, isFetching, refetch } = useGetLoginAndSignupSettingsQuery();
  const { email, createdAt, lifetimeInMinutes } = data?.activeLoginLink ?? {};
  return {
    loginType: data?.loginType,
    email,
    createdAtLoginLink: createdAt,
    lifetimeInMinutes,
    isFetching,
    refetch,
  };
}
