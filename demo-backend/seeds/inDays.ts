const DAY_MS = 24 * 60 * 60 * 1000;

/** So many days from now; negative for the past. */
export const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();
