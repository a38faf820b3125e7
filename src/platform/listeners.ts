/** Keeps who wants to hear of something, and tells them. */
export function listeners<Value>() {
  const all = new Set<(value: Value) => void>();
  return {
    tell: (value: Value) => all.forEach((listener) => listener(value)),
    subscribe(listener: (value: Value) => void) {
      all.add(listener);
      return () => void all.delete(listener);
    },
  };
}
