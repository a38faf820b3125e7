/** Whole seconds until so many minutes after the start have passed. */
export function getRemainingSeconds(start?: string | null, minutes?: number | null) {
  if (!start || !minutes) return 0;
  const milliseconds = Date.parse(start) + minutes * 60_000 - Date.now();
  return Math.max(0, Math.floor(milliseconds / 1000));
}
