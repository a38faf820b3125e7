import type { TFunction } from 'i18next';

/** Which tax is in the price. Some languages have no place for its name in their text. */
export function getTaxNote(t: TFunction, taxName?: string | null) {
  if (!taxName) return undefined;
  const note = t('session:summary.tax_included', { taxName });
  return note.includes(taxName) ? note : `${taxName} ${note}`;
}
