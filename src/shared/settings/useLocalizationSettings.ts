import { useMemo } from 'react';

import { useGetLocalizationQuery } from '@/core/settings/SettingsEndpoints';
import type { LocalizationSettingsSchema } from '@/platform/backend-client';

/** How the operator writes numbers, dates and times. Empty until the settings are there. */
export function useLocalizationSettings() {
  const { data } = useGetLocalizationQuery();
  return useMemo((): { data: LocalizationSettingsSchema } => ({ data: { ...data } }), [data]);
}
