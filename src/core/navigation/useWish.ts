import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

let latest = new AbortController();

/** The driver turns to something else: what he has asked for before mustn't move him any more. */
export const endWish = () => latest.abort();

/**
 * For presses that move the map or open a screen once an answer has come:
 *
 *     wishFor(id, async (signal) => {
 *       const location = await read(id);
 *       if (!signal.aborted) open(location);
 *     });
 *
 * A driver has one wish at a time, in the whole app. It ends with his next one, when he leaves the screen
 * where he made it, and with `endWish`.
 */
export function useWish<Subject>() {
  const [awaited, setAwaited] = useState<Subject>();
  const own = useRef<AbortController>(undefined);
  useFocusEffect(useCallback(() => () => own.current?.abort(), []));

  const wishFor = useCallback(
    async <Result>(subject: Subject, fulfil: (signal: AbortSignal) => Promise<Result>) => {
      endWish();
      own.current = latest = new AbortController();
      const { signal } = latest;
      const stopWaiting = () => setAwaited(undefined);
      signal.addEventListener('abort', stopWaiting);
      setAwaited(() => subject);
      return fulfil(signal).finally(() => signal.aborted || stopWaiting());
    },
    [],
  );

  return {
    /** What he waits for, if he has asked for it here: whatever he pressed shows it. */
    awaited,
    wishFor,
  };
}
