import type { TFunction } from 'i18next';

/** Which tax is in the price. Some languages have no place for its name in their text. */
export function getTaxNote(t: TFunction, taxName?: string | null) {
  if (!taxName) return undefined;
  const note = t('session:summary.tax_included', { taxName });
  return note.includes(taxName) ? note : `${taxName} ${note}`;
}

/** What happened in a part of a charge. The backend's words for it vary. */
export function getPeriodLabel(t: TFunction, state?: string | null) {
  if (state?.includes('charging')) return t('session:summary.state-periods.charging');
  if (state?.includes('idle')) return t('session:summary.state-periods.idle');
  if (state === 'waiting_for_start') return t('session:summary.state-periods.waiting-for-start');
  if (state === 'waiting_for_lock') return t('session:summary.state-periods.waiting-for-lock');
  return t('session:summary.state-periods.unknown');
}
