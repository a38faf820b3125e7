import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { useGetSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { useAppSelector } from '@/core/store';
import type { GlobalSettingsSchema } from '@/platform/backend-client';

/** The operator's settings for the country in force. Empty until they are there. */
export function useSettings(): Partial<GlobalSettingsSchema> {
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { data } = useGetSettingsQuery(operatorCountry ?? undefined);
  return { ...data };
}
