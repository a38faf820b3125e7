import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

interface ScreenFocusOptions {
  onFocus?: () => void;
  onBlur?: () => void;
  /** In milliseconds. A screen that is left earlier was never focused. */
  focusDelay?: number;
}

/** Tells when the screen is shown and when it is covered or left, after the navigator's own work. */
export function useScreenFocusEffect({ onFocus, onBlur, focusDelay = 0 }: ScreenFocusOptions) {
  // A new object for each change: a screen can lose the focus twice without having gained it.
  const [focus, setFocus] = useState<{ isFocused: boolean }>();

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setFocus({ isFocused: true }), focusDelay);
      return () => {
        clearTimeout(timer);
        setFocus({ isFocused: false });
      };
    }, [focusDelay]),
  );

  const report = useEffectEvent((isFocused: boolean) => (isFocused ? onFocus : onBlur)?.());
  useEffect(() => {
    if (focus) report(focus.isFocused);
  }, [focus]);

  return { isFocused: focus?.isFocused === true, isBlurred: focus?.isFocused === false };
}
