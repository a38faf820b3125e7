import type { LocalizationSettingsSchema } from '@/platform/backend-client';

import { separateNumber } from './numbers';
import { NumberSeparators } from './NumberSeparators';

const separators: Record<string, string> = NumberSeparators;

/** The separator that the settings name; none for a missing or unknown key. */
export const getSeparator = (key: string | null | undefined) => separators[key ?? ''] ?? '';

/** A number as the operator's settings want it. Without a decimal separator they mean a comma. */
export const writeNumber = (
  value: number,
  settings: LocalizationSettingsSchema,
  decimals = settings.decimals ?? 0,
) =>
  separateNumber(
    value.toFixed(decimals),
    getSeparator(settings.decimal_separator) || ',',
    getSeparator(settings.thousands_separator),
  );
