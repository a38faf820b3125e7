import { StyleSheet, View } from 'react-native';

import { square, squareCheckSolid } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';

import { ChoiceControl, type ChoiceProps } from './ChoiceControl';
import { Icon } from './Icon';

interface CheckboxProps extends ChoiceProps {
  /** Leaves the height of the row to its content. */
  autoHeight?: boolean;
  onPress?: (isActive: boolean) => void;
}

/** A box with a tick. The caller keeps the state. */
export const Checkbox = ({ autoHeight, onPress, ...rest }: CheckboxProps) => {
  const { label, checked = false, disabled } = rest;
  const { theme } = useTheme();
  const styles = useStyles();
  const color = checked ? theme.colorPrimary : theme.colorTextNormal;
  return (
    <ChoiceControl
      {...rest}
      role="checkbox"
      height={label && !autoHeight ? 44 : undefined}
      onPress={onPress && (() => onPress(!checked))}
    >
      <View style={!!label && styles.beforeLabel}>
        {checked && <View testID="Checkbox.Checked" style={styles.tick} />}
        <Icon
          size="M"
          icon={checked ? squareCheckSolid : square}
          iconColor={disabled ? theme.color3 : color}
        />
      </View>
    </ChoiceControl>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    beforeLabel: { marginEnd: theme.spacingXS },
    // Shows through the tick, which is cut out of the icon.
    tick: {
      position: 'absolute',
      top: 8,
      start: 8,
      width: 16,
      height: 16,
      backgroundColor: theme.colorTextOnPrimary,
    },
  }),
);
