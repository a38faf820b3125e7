/*
 * Joins two sources of settings for formatPrice: the pattern kind that belongs to each price
 * field, and the operator's separators.
 */
import { useCallback } from 'react';

import { onlyData } from '@/core/api';
import { useGetPriceFieldsFormatterQuery } from '@/core/settings/SettingsEndpoints';
import type { CurrencySchema } from '@/platform/backend-client';
import { getSeparator } from '@/shared/numbers/numbers';
import { useLocalizationSettings } from '@/shared/useLocalizationSettings';

import { formatPrice, type Amount } from './formatPrice';

/** `formatFieldPrice` writes an amount in its currency as the operator's settings want it. */
export function usePriceFieldsFormatter() {
  const { data: kinds } = useGetPriceFieldsFormatterQuery(undefined, {
    selectFromResult: onlyData,
  });
  const { data: settings } = useLocalizationSettings();
  // No comma is put in here, unlike in writeNumber: an empty separator makes formatPrice use a
  // point.
  const decimalSeparator = getSeparator(settings.decimal_separator);
  const thousandsSeparator = getSeparator(settings.thousands_separator);

  // A field without a kind, or kinds not loaded yet, must give undefined and not null, as only
  // undefined brings in formatPrice's default. The separators are texts, so new settings with
  // equal ones keep the same callback.
  const formatFieldPrice = useCallback(
    (
      value: Amount,
      currency: CurrencySchema | null | undefined,
      priceField = 'formatter',
      suffix = '',
      isMinor = false,
    ) =>
      formatPrice(
        value,
        currency,
        suffix,
        kinds?.[priceField] ?? undefined,
        isMinor,
        decimalSeparator,
        thousandsSeparator,
      ),
    [kinds, decimalSeparator, thousandsSeparator],
  );
  return { formatFieldPrice };
}
