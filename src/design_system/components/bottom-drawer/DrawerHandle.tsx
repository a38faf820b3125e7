import { createContext, useContext } from 'react';
import { View, type AccessibilityActionEvent } from 'react-native';

import { keys } from '@/platform/keys';
import { useBottomSheet, type BottomSheetHandleProps } from '@/platform/sheet';

/** The sheet draws its handle itself and hands it nothing of the drawer. */
export const DrawerHandleContext = createContext<{ name?: string; index: number }>({ index: 0 });

type DrawerHandleProps = BottomSheetHandleProps & { style?: object; indicatorStyle?: object };

/** Fingers drag it; keys and screen readers move the drawer by a place up or down. */
export const DrawerHandle = ({ style, indicatorStyle }: DrawerHandleProps) => {
  const { name, index } = useContext(DrawerHandleContext);
  const { close, expand, snapToIndex } = useBottomSheet();
  const raise = () => expand();
  const lower = () => (index > 0 ? snapToIndex(index - 1) : close());
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={name}
      aria-valuemin={0}
      aria-valuemax={1}
      aria-valuenow={index}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        nativeEvent.actionName === 'increment' ? raise() : lower()
      }
      tabIndex={0}
      {...keys.keyActions({ ArrowUp: raise, ArrowDown: lower })}
      style={style}
    >
      <View style={indicatorStyle} />
    </View>
  );
};
