import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design_system/components';

interface HeldRoomProps {
  children: ReactNode;
  /** What stands there isn't known yet, only how much room it takes. */
  isHeld: boolean;
}

/** Prices come late at times: nothing that stands below them moves under the driver's finger. */
export const HeldRoom = ({ children, isHeld }: HeldRoomProps) => (
  <View>
    <View {...{ inert: isHeld }} aria-hidden={isHeld} style={isHeld && styles.unseen}>
      {children}
    </View>
    {isHeld && <Skeleton height={0} style={styles.cover} />}
  </View>
);

const styles = StyleSheet.create({
  unseen: { opacity: 0, pointerEvents: 'none' },
  cover: { ...StyleSheet.absoluteFill, height: 'auto' },
});
