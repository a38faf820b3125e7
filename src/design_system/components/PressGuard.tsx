import {
  createContext,
  use,
  useCallback,
  useEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { DOUBLE_PRESS } from './pressable';

const GuardContext = createContext(() => {});

/** No finger comes down twice on the same point. */
const REACH = 30;

/** Tells that something else has come beneath the finger: another screen, or what a sheet has covered. */
export const usePressGuard = () => use(GuardContext);

/** Stands around the app, and takes the second of two quick presses where the first has changed what it meets. */
export const PressGuard = ({ children }: { children: ReactNode }) => {
  const pressedAt = useRef<number>(undefined);
  const [shield, setShield] = useState<{ top: number }>();
  const guard = useCallback(() => {
    if (pressedAt.current !== undefined) setShield({ top: pressedAt.current - REACH });
  }, []);
  useEffect(() => {
    if (!shield) return undefined;
    const timer = setTimeout(() => setShield(undefined), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [shield]);

  return (
    <GuardContext value={guard}>
      <View
        style={styles.app}
        onStartShouldSetResponderCapture={({ nativeEvent }) => {
          pressedAt.current = nativeEvent.pageY;
          return false;
        }}
      >
        {children}
        {shield && <View style={[styles.shield, shield]} />}
      </View>
    </GuardContext>
  );
};

const styles = StyleSheet.create({
  app: { flex: 1 },
  shield: { position: 'absolute', start: 0, end: 0, height: 2 * REACH },
});
