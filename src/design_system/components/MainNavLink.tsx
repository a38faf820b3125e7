/*
 * Draws one tab of a navigation bar: a picture, an optional tiny label and, when `aria-selected`
 * is set, a thin mark at the top edge. A missing picture is refused before anything is drawn. One
 * `onPress` then serves both touch and the space key. The selection is not kept here but comes in
 * with the props, so whoever renders the link has to pass it.
 */
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { keys } from '@/platform/keys';

import { Icon, type IconSource } from './Icon';
import { getPressableStyle, type PressableStyle } from './pressable';
import { Typography } from './Typography';

type MainNavLinkProps = Omit<PressableProps, 'style' | 'children' | 'onPress'> &
  IconSource & { label?: string; onPress?: () => void; style?: PressableStyle };

/** A place of the main navigation. Without a label, `accessibilityLabel` gives its name. */
export const MainNavLink = ({
  icon,
  customSVG,
  externalSVG,
  label,
  onPress,
  style,
  ...rest
}: MainNavLinkProps) => {
  // One source is enough. A label does not make up for a missing picture, and the error is thrown
  // during the render.
  if (!icon && !customSVG && !externalSVG) {
    throw new Error('Cannot initialize MainNavLink without icon, externalSVG or customSVG.');
  }
  const styles = useStyles();
  // `rest` comes before `onPress`, the key props and `style`, so these win over it, while a caller
  // can still replace the role. Without a label the icon grows from M to L.
  return (
    <Pressable
      accessibilityRole="tab"
      {...rest}
      onPress={onPress}
      {...keys.keyActions({ ' ': onPress })}
      style={(state) => [styles.link, getPressableStyle(style, state)]}
    >
      {({ pressed }) => (
        <>
          {rest['aria-selected'] && <View style={styles.mark} />}
          <Icon {...{ icon, customSVG, externalSVG }} size={label ? 'M' : 'L'} />
          {!!label && (
            <Typography type="tiny" underline={pressed} style={styles.label}>
              {label}
            </Typography>
          )}
        </>
      )}
    </Pressable>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    link: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 4,
      paddingVertical: 15,
    },
    /** Over the place that the driver is at. */
    mark: {
      position: 'absolute',
      top: 0,
      width: 48,
      height: 3,
      borderRadius: 1.5,
      backgroundColor: theme.colorPrimary,
    },
    label: { marginTop: 7, textAlign: 'center' },
  }),
);
