export type CacheResult<Answer> = { data: Answer; error?: undefined } | { error: unknown };

/** What a cached operation makes of a backend call. It never throws. */
export async function toCacheResult<Answer>(
  call: () => Promise<Answer>,
): Promise<CacheResult<Answer>> {
  try {
    // The cache knows no absent data and takes an empty error for a success.
    return { data: ((await call()) ?? null) as Answer };
  } catch (error) {
    return { error: error ?? {} };
  }
}
