import { StyleSheet } from 'react-native';

import { circle, circleDot } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';

import { ChoiceControl, type ChoiceProps } from './ChoiceControl';
import { Icon } from './Icon';

interface RadioButtonProps extends ChoiceProps {
  /** Success colours in place of primary ones. */
  isGreenColor?: boolean;
  onPress?: () => void;
}

/** One choice out of several. The caller keeps the state. */
export const RadioButton = ({ isGreenColor, onPress, ...rest }: RadioButtonProps) => (
  <ChoiceControl {...rest} role="radio" height={44} onPress={onPress && (() => onPress())}>
    <RadioMark checked={rest.checked} disabled={rest.disabled} isGreenColor={isGreenColor} />
  </ChoiceControl>
);

interface RadioMarkProps {
  checked?: boolean;
  disabled?: boolean;
  /** Success colours in place of primary ones. */
  isGreenColor?: boolean;
}

/** The circle of a radio button, with its dot. */
export const RadioMark = ({ checked, disabled, isGreenColor }: RadioMarkProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const checkedColor = isGreenColor ? theme.colorSuccess : theme.colorPrimary;
  const uncheckedColor = isGreenColor ? theme.color3 : theme.colorTextNormal;
  const color = checked ? checkedColor : uncheckedColor;
  return (
    <Icon
      size="M"
      icon={checked ? circleDot : circle}
      iconColor={disabled ? theme.color3 : color}
      style={styles.mark}
    />
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    mark: { marginEnd: theme.spacingXS },
  }),
);
