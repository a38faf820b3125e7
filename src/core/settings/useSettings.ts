import type { GlobalSettingsSchema } from '@/platform/backend-client';

import { onlyData } from '../api';
import { selectOperatorCountry } from '../operator-setup/operatorSetupSlice';
import { useAppSelector } from '../store';
import { useGetSettingsQuery } from './SettingsEndpoints';

const NO_SETTINGS: Partial<GlobalSettingsSchema> = {};

/** The operator's settings for the country in force. Empty until they are there. */
export function useSettings() {
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { data } = useGetSettingsQuery(operatorCountry ?? undefined, {
    selectFromResult: onlyData,
  });
  return data ?? NO_SETTINGS;
}
