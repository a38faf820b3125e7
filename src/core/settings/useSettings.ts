import type { GlobalSettingsSchema } from '@/platform/backend-client';

import { selectOperatorCountry } from '../operator-setup/operatorSetupSlice';
import { useAppSelector } from '../store';
import { useGetSettingsQuery } from './SettingsEndpoints';

const NO_SETTINGS: Partial<GlobalSettingsSchema> = {};

/** The operator's settings for the country in force. Empty until they are there. */
export function useSettings() {
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { data } = useGetSettingsQuery(operatorCountry ?? undefined);
  return data ?? NO_SETTINGS;
}
