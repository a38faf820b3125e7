import type { Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

import { defaultLayoutPaddings } from './defaultLayoutPaddings';
import { useScreenFrame, type ScreenFrameProps } from './useScreenFrame';

type Props = ScreenFrameProps & ScrollViewProps & { ref?: Ref<ScrollView> };

/** The frame of a screen whose content scrolls. `style` is the content's. */
export const ScreenContainerScrollView = ({ style, ...props }: Props) => {
  const styles = useStyles();
  const { content, rest } = useScreenFrame(props);
  if (!content) return <LoadingOverlay />;
  return (
    <ScrollView
      contentInsetAdjustmentBehavior="automatic"
      // A press on a button counts at once, also while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...rest}
      contentContainerStyle={[styles.content, style]}
    >
      {content}
    </ScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { flexGrow: 1, ...defaultLayoutPaddings(theme) } }),
);
