import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DOUBLE_PRESS } from '@/design_system/components/pressable';

/**
 * Lies beneath what a drawer holds. A press beside the drawer closes it, and the second of two quick ones comes
 * before the drawer has slid there: this takes it.
 */
export const BesideDrawer = () => useIsDrawerNew() && <View style={styles.beside} />;

/** True while the press that has opened the drawer may have a second one after it. */
export function useIsDrawerNew() {
  const isOpen = useDrawerStatus() === 'open';
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_PRESS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isOpen]);
  return isOpen && !isSettled;
}

const styles = StyleSheet.create({
  beside: { position: 'absolute', top: 0, bottom: 0, start: '-120%', end: '-120%' },
});
