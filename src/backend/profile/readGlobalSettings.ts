import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import type { RootState } from '@/core/store';

/** The settings of the operator country in force, waited for while they are on their way. */
export async function readGlobalSettings({ dispatch, getState }: BaseQueryApi) {
  const state = getState() as RootState;
  const { getSettings } = SettingsEndpoints.endpoints;
  const country = selectOperatorCountry(state) ?? undefined;

  const { data, isError } = getSettings.select(country)(state);
  if (data || isError) return data;
  return (await dispatch(getSettings.initiate(country, { subscribe: false }))).data;
}
