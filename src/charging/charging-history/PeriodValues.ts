/** The periods that the history can show. */
export const PeriodValues = {
  Last30Days: 'last30s',
  Last60Days: 'last60',
  All: 'all',
} as const;
export type PeriodValues = (typeof PeriodValues)[keyof typeof PeriodValues];
