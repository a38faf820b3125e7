import { onlyData } from '@/core/api';
import { useGetLocalizationQuery } from '@/core/settings/SettingsEndpoints';
import type { LocalizationSettingsSchema } from '@/platform/backend-client';

const NO_SETTINGS: LocalizationSettingsSchema = {};

/** How the operator writes numbers, dates and times. Empty until the settings are there. */
export const useLocalizationSettings = () => ({
  data: useGetLocalizationQuery(undefined, { selectFromResult: onlyData }).data ?? NO_SETTINGS,
});
