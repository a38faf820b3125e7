import { useEffect, useEffectEvent } from 'react';

import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

/**
 * What was refused belongs to the visit, and is forgotten at its end: at the beginning of the next one a phone that
 * speaks would have read it out already.
 */
export function useVisit(forgetRefusals: () => void) {
  const { isFocused } = useScreenFocusEffect({});
  const forget = useEffectEvent(forgetRefusals);
  useEffect(() => (isFocused ? () => forget() : undefined), [isFocused]);
  return isFocused;
}
