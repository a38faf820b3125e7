import type { Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { ErrorMessage } from '@/design_system/components/ErrorMessage';
import { Typography } from '@/design_system/components/Typography';
import { themedStyles } from '@/design_system/theme';

import { DropdownPicker } from './DropdownPicker';
import type { ListPlace } from './placeList';
import type { DropdownProps } from './types';
import { useSelectLook } from './useSelectLook';

export interface SelectProps<Value> extends DropdownProps<Value> {
  label?: string;
  /** What a dropdown without a label is for, said by screen readers. */
  name?: string;
  disabled?: boolean;
  error?: boolean;
  /** Shown while `error` is set. */
  errorMessage?: string;
  /** Closes the list with a press anywhere outside it. */
  closeOnOutsideClick?: boolean;
  testID?: string;
  /** Of the whole; `testID` is that of the control. */
  containerTestID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** A dropdown list. The caller keeps the value and whether it is open. */
export const Select = <Value,>({
  label,
  name = label,
  error,
  errorMessage,
  closeOnOutsideClick,
  containerTestID,
  style,
  ref,
  ...picker
}: SelectProps<Value>) => {
  const { open, setOpen, disabled } = picker;
  const { look, place, onPlace } = useSelectLook({ disabled, open, error });
  return (
    <SelectContainer
      ref={ref}
      testID={containerTestID}
      label={label}
      disabled={disabled}
      error={error}
      errorMessage={errorMessage}
      selectDirection={place.direction}
      open={open}
      setOpen={setOpen}
      closeOnOutsideClick={closeOnOutsideClick}
      style={style}
    >
      <DropdownPicker {...picker} name={name} look={look} place={place} onPlace={onPlace} />
    </SelectContainer>
  );
};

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
const SelectContainer = ({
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
