/*
 * Lays out a screen's content in a padded view that fills the room. useScreenFrame takes the props
 * first and decides on the content; what it hands back as rest goes to the view.
 */
import { Keyboard, Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

import { defaultLayoutPaddings } from './defaultLayoutPaddings';
import { useScreenFrame, type ScreenFrameProps } from './useScreenFrame';

type Props = ScreenFrameProps &
  ViewProps & {
    /** A press beside the content closes the keyboard. */
    dismissibleKeyboard?: boolean;
  };

/** The frame of a screen that doesn't scroll as a whole. */
export const ScreenContainerView = ({ style, dismissibleKeyboard = false, ...props }: Props) => {
  const styles = useStyles();
  const { content, rest } = useScreenFrame(props);
  // Stands after the hooks, which must run in the same order on every render.
  if (!content) return <LoadingOverlay />;

  const frame = (
    <View {...rest} style={[styles.frame, style]}>
      {content}
    </View>
  );
  if (!dismissibleKeyboard) return frame;
  // Not accessible itself, so that a screen reader still reaches the elements inside one by one.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.screen}>
      {frame}
    </Pressable>
  );
};

/**
 * A press with no keyboard open does nothing.
 */
const dismissKeyboard = () => {
  if (Keyboard.isVisible()) Keyboard.dismiss();
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { flex: 1, ...defaultLayoutPaddings(theme) },
    screen: { flex: 1, cursor: 'auto' },
  }),
);
