import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { DOUBLE_PRESS } from '@/design_system/components/pressable';
import { usePressGuard } from '@/design_system/components/PressGuard';
import { useAnnouncement } from '@/design_system/components/useAnnouncement';
import { useTheme } from '@/design_system/theme';
import { takeBackButton } from '@/platform/back-button';
import { keys } from '@/platform/keys';

import { Sheet, type SheetProps } from './Sheet';

type ModalProps = SheetProps & {
  isVisible: boolean;
  /** Its headline, which screen readers say when it comes. */
  'aria-label': string;
  /** Answers the phone's back button, which doesn't leave the screen while the sheet is shown. */
  onBackdropPress?: () => void;
  /** Without it the backdrop is transparent; it still takes presses. */
  overlayVisible?: boolean;
};

/** A sheet over the screen that it stands in. The caller hides it when it asks to be closed. */
export const Modal = ({ isVisible, ...rest }: ModalProps) =>
  isVisible ? <ShownModal {...rest} /> : null;

const ShownModal = ({
  onClose,
  onBackdropPress,
  overlayVisible = true,
  testID,
  'aria-label': name,
  ...sheet
}: Omit<ModalProps, 'isVisible'>) => {
  const { theme } = useTheme();
  const layer = useRef<View>(null);
  const screen = useContext(NavigationContext);
  const goBack = useEffectEvent(() => {
    // Another screen covers this one with its sheet: the press isn't for what nobody sees.
    if (screen?.isFocused() === false) return false;
    onBackdropPress?.();
    return true;
  });

  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = Date.now();
  }, []);
  const pressBackdrop = () => {
    if (Date.now() - shownAt.current > DOUBLE_PRESS) onClose?.();
  };

  const guardPresses = usePressGuard();
  useEffect(() => guardPresses, [guardPresses]);

  useAnnouncement(name, false);
  useEffect(() => takeBackButton(() => goBack()), []);
  useEffect(() => keys.borrowFocus(layer.current, true), []);

  const dimmed = theme.theme === 'LIGHT' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(0, 0, 0, 0.5)';
  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      // What React Native makes of it for iPhones.
      accessibilityViewIsModal
      aria-label={name}
      tabIndex={-1}
      onAccessibilityEscape={onClose}
      testID={testID}
      style={styles.layer}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={pressBackdrop}
        style={[styles.backdrop, overlayVisible && { backgroundColor: dimmed }]}
      />
      <Sheet {...sheet} onClose={onClose} />
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  backdrop: { flex: 1 },
});
