/**
 * What means something only in its country is held behind that, as in "US:CA": neither changes without the other,
 * whatever is typed and whatever news come.
 */
export const joinCountry = (country: string, value = '') => `${country}:${value}`;

export function splitCountry(joined: string) {
  const [country = '', ...value] = joined.split(':');
  return [country, value.join(':')] as const;
}
