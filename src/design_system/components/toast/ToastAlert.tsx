/*
 * Draws the box of a toast, with an icon and a bold text, as something that can be pressed. `type`
 * selects an icon and the name of a theme colour from the looks of the alerts. The theme then
 * turns that name into the colour of both border and icon.
 */
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { alertLooks } from '@/design_system/components/Alert';
import { Icon } from '@/design_system/components/Icon';
import { Typography } from '@/design_system/components/Typography';
import { themedStyles, useTheme } from '@/design_system/theme';

/**
 * The keys are the kinds that a toast may have; `error` takes the look that alerts call `danger`.
 */
const looks = {
  info: alertLooks.info,
  success: alertLooks.success,
  warning: alertLooks.warning,
  error: alertLooks.danger,
};

/**
 * `style` is narrowed to plain styles, because the component itself needs the function form to
 * learn of a press.
 */
export type ToastAlertProps = Omit<PressableProps, 'style' | 'children'> & {
  type: keyof typeof looks;
  text: string;
  style?: StyleProp<ViewStyle>;
};

/** The body of a toast. */
export const ToastAlert = ({ type, text, onPress, style, ...rest }: ToastAlertProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const { icon, color } = looks[type];
  // The rest follows the role, so a caller can replace that, but precedes `onPress` and `style`.
  // The box fades under a finger only if a press does something.
  return (
    <Pressable
      accessibilityRole="alert"
      {...rest}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        { borderColor: theme[color] },
        pressed && !!onPress && styles.pressed,
        style,
      ]}
    >
      <Icon size="L" icon={icon} iconColor={theme[color]} />
      <Typography type="h2" bold style={styles.text}>
        {text}
      </Typography>
    </Pressable>
  );
};

/**
 * Text and base colour swap their roles here. The width of 350 gives way on narrow screens: 90% of
 * 360 is 324.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: {
      ...theme.shadows.shadowSecondary,
      flexDirection: 'row',
      alignItems: 'flex-start',
      width: 350,
      maxWidth: '90%',
      padding: 6,
      borderWidth: 2,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.colorTextNormal,
    },
    pressed: { opacity: 0.8 },
    text: { flexShrink: 1, alignSelf: 'center', color: theme.colorBase },
  }),
);
