import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, type ComponentProps } from 'react';

import { KeyboardAvoidingView } from '@/platform/keyboard';

/**
 * Keeps the focused field above the on-screen keyboard. On Android too: the window reaches under
 * the keyboard there, so the system no longer makes room by itself.
 */
export const KeyboardAvoidingViewComponent = (
  props: ComponentProps<typeof KeyboardAvoidingView>,
) => (
  <KeyboardAvoidingView
    enabled
    behavior="padding"
    keyboardVerticalOffset={useContext(HeaderHeightContext) ?? 0}
    {...props}
  />
);
