import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { useGetSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { useAppSelector } from '@/core/store';
import type { GlobalSettingsSchema } from '@/platform/backend-client';

const NO_SETTINGS: Partial<GlobalSettingsSchema> = {};

/** The operator's settings for the country in force. Empty until they are there. */
export function useSettings() {
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { data } = useGetSettingsQuery(operatorCountry ?? undefined);
  return data ?? NO_SETTINGS;
}
