import type { Ref } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import type { ListPlace } from '@/design_system/components/dropdown-picker/placeList';
import { ErrorMessage } from '@/design_system/components/error-message/ErrorMessage';
import { Typography } from '@/design_system/components/typography';
import { themedStyles } from '@/design_system/theme';

interface SelectContainerProps extends ViewProps {
  label?: string;
  disabled?: boolean;
  error?: boolean;
  /** Shown while `error` is set. */
  errorMessage?: string;
  selectDirection: ListPlace['direction'];
  open: boolean;
  setOpen: (open: boolean) => void;
  /** Closes the list with a press anywhere outside it. */
  closeOnOutsideClick?: boolean;
  ref?: Ref<View>;
}

/** The frame of a dropdown: caption, error message, and its place above what follows. */
export const SelectContainer = ({
  label,
  disabled,
  error,
  errorMessage,
  selectDirection,
  open,
  setOpen,
  closeOnOutsideClick = false,
  children,
  style,
  ...rest
}: SelectContainerProps) => {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const isCovered = open && selectDirection === 'top';
  return (
    <View {...rest} style={[open ? styles.open : styles.closed, style]}>
      {closeOnOutsideClick && open && (
        // Closes when the finger leaves: a browser would give the rest of the touch to what lies below.
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => setOpen(false)}
          // Reaches over the whole window, wherever the frame stands in it.
          style={[
            styles.outside,
            { top: -height, start: -width, width: 2 * width, height: 2 * height },
          ]}
        />
      )}
      {!!label && (
        <Typography type="bodySmall" style={[styles.label, disabled && styles.muted]}>
          {label}
        </Typography>
      )}
      {children}
      {error && !!errorMessage && (
        <ErrorMessage style={[styles.errorMessage, isCovered && styles.covered]}>
          {errorMessage}
        </ErrorMessage>
      )}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    open: { zIndex: 5000, overflow: 'visible' },
    closed: { zIndex: 1, overflow: 'visible' },
    outside: { position: 'absolute' },
    label: { marginStart: theme.spacingXS, marginBottom: 2 },
    muted: { color: theme.colorTextMuted },
    errorMessage: { marginTop: 2 },
    covered: { opacity: 0 },
  }),
);
