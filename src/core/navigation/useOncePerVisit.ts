import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Lets what a screen was opened with act once for each visit. The drawer keeps its screens: the next visit
 * acts again, also with the same code, and coming back from a screen above doesn't. What arrives while the
 * screen is on show is no visit.
 */
export function useOncePerVisit<Params extends object>(act: (params: Params) => void) {
  const { params } = useRoute();
  const isFocused = useIsFocused();
  const seen = useRef<object>(undefined);

  const arrive = useEffectEvent(() => {
    if (params && params !== seen.current) act(params as Params);
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);
  useEffect(() => {
    if (isFocused) seen.current = params;
  }, [isFocused, params]);
}
