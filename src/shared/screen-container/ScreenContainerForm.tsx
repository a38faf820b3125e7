import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingViewComponent } from '@/design_system/components/KeyboardAvoidingViewComponent';

import { ScreenContainerScrollView } from './ScreenContainerScrollView';

/** The frame of a screen with fields, which the keyboard doesn't cover. */
export const ScreenContainerForm = (props: ComponentProps<typeof ScreenContainerScrollView>) => (
  <KeyboardAvoidingViewComponent style={styles.frame}>
    <ScreenContainerScrollView {...props} />
  </KeyboardAvoidingViewComponent>
);

const styles = StyleSheet.create({ frame: { flex: 1 } });
