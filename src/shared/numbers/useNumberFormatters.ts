/*
 * Writes energy, power and durations as texts in the user's language. Energy and power pass
 * through toWhole, then writeNumber with the operator's settings, and end in the unit's
 * translation; durations go to convertSeconds instead.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';
import { useLocalizationSettings } from '@/shared/useLocalizationSettings';

import { convertSeconds, type DurationOptions } from './convertSeconds';
import { writeNumber } from './numbers';

export function useNumberFormatters() {
  const { t } = useTranslation();
  const { data: settings } = useLocalizationSettings();
  const language = useAppSelector(selectUserLanguage);

  // Rounds to hundredths of a kWh first: 12345 Wh becomes 1234.5, then 1235, then 12.35. The
  // decimals in the settings apply after that.
  const formatEnergy = useCallback(
    (wattHours: number) =>
      t('units:kwh', {
        value: writeNumber(Math.round(toWhole(wattHours) / 10) / 100, settings),
      }),
    [settings, t],
  );
  const formatPower = useCallback(
    (watts: number, decimals?: number) =>
      t('units:kw', { value: writeNumber(toWhole(watts) / 1000, settings, decimals) }),
    [settings, t],
  );
  // The language follows the spread, so it wins over a locale among the options.
  const formatSeconds = useCallback(
    (seconds: number, options?: DurationOptions) =>
      convertSeconds(seconds, { ...options, locale: language }),
    [language],
  );

  return { formatEnergy, formatPower, formatSeconds };
}

/** What a backend leaves out counts as nothing. */
const toWhole = (count: number) => Math.trunc(count) || 0;
