const SECRET = /password|token|secret|authorization|cookie|^code$/i;

/** A copy in which a secret shows only that it was there. */
export const maskSecrets = <Value>(value: Value): Value =>
  JSON.parse(
    JSON.stringify(value, (key, part) => (part && SECRET.test(key) ? '***' : part)) ?? 'null',
  );
