/*
 * Draws a tile with a plug, up to two lines of text and, in a large tile, a checkbox.
 * `ConnectorBox` first has `checkFilter` throw on props that don't go together, then lets the size
 * choose the layout and `active` the colour shared by plug and texts. `Content` stands between the
 * tile and what it shows and adds a button where there is something to press. The tile keeps no
 * state: the parent holds the checked value and passes it in again.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { Connector } from '@/design_system/components/connector/Connector';
import type { ConnectorVariant } from '@/design_system/components/connector/connectorIconsMap';
import { themedStyles, useTheme } from '@/design_system/theme';

import { Checkbox } from './Checkbox';
import { Typography } from './Typography';

/**
 * The view props go to the outer tile, also when its content is a button.
 */
type ConnectorBoxProps = ViewProps & {
  connectorVariant?: ConnectorVariant;
  title?: string;
  details?: string;
  /** Whether the connector can be used. */
  active?: boolean;
  /** A low tile with the text beside the plug, or a high one with the text below it. */
  size?: 'S' | 'L';
  hasFilter?: boolean;
  filterChecked?: boolean;
  onFilterPress?: (isChecked: boolean) => void;
  sharpBorder?: boolean;
  onPress?: () => void;
};

/** A tile that shows a plug, its name and, where a filter offers it, a checkbox. */
export const ConnectorBox = ({
  connectorVariant,
  title,
  details,
  active = true,
  size = 'S',
  hasFilter = false,
  filterChecked = false,
  onFilterPress,
  sharpBorder = false,
  onPress,
  style,
  ...rest
}: ConnectorBoxProps) => {
  // The defaults are filled in by now, so `hasFilter` without a size counts as "S" and throws.
  checkFilter(hasFilter, size, details);
  const { theme } = useTheme();
  const styles = useStyles();
  const isSmall = size === 'S';
  // An inactive box is muted and its checkbox disabled, but `onPress` doesn't depend on this.
  const color = active ? theme.colorTextNormal : theme.colorTextMuted;
  const lineStyle = [!isSmall && styles.centredLine, { color }];
  return (
    <View
      {...rest}
      style={[
        styles.tile,
        isSmall ? styles.small : styles.large,
        sharpBorder && styles.sharp,
        style,
      ]}
    >
      <Content isSmall={isSmall} onPress={onPress}>
        <Connector variant={connectorVariant} size={isSmall ? 'M' : 'L'} iconColor={color} />
        <View style={isSmall ? styles.textBeside : styles.textBelow}>
          <Typography type="tiny" bold style={lineStyle}>
            {title}
          </Typography>
          {!!details && (
            <Typography type="tiny" bold style={lineStyle}>
              {details}
            </Typography>
          )}
          {hasFilter && (
            <Checkbox
              aria-label={title}
              checked={filterChecked}
              disabled={!active}
              onPress={onFilterPress}
            />
          )}
        </View>
      </Content>
    </View>
  );
};

const checkFilter = (hasFilter: boolean, size: string, details?: string) => {
  if (hasFilter && size === 'S') {
    throw new Error('ConnectorBox with size "S" does not support filter checkbox.');
  }
  // An empty string is falsy and passes: a large filter box may have `details` "" but not "22 kW
  // AC".
  if (hasFilter && details) {
    throw new Error('ConnectorBox of with filter does not support "details" text.');
  }
};

interface ContentProps {
  isSmall: boolean;
  onPress?: () => void;
  children: ReactNode;
}

const Content = ({ isSmall, onPress, children }: ContentProps) => {
  const styles = useStyles();
  // Without a button the children lie directly in the tile, whose `small` style sets them in a
  // row. A button comes between the two, so it needs `buttonRow` to do the same.
  if (!onPress) return children;
  // The hit slop of 8 matches the button's margin, so presses in the gap around it count as well.
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        isSmall && styles.buttonRow,
        pressed && styles.pressed,
      ]}
    >
      {children}
    </Pressable>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    tile: {
      width: '100%',
      alignItems: 'center',
      paddingHorizontal: 8,
      borderRadius: 8,
      backgroundColor: theme.color1,
    },
    // Smallest heights, so that a long name or a large system font finds room.
    small: { flexDirection: 'row', minWidth: 108, minHeight: 52 },
    large: { justifyContent: 'center', minWidth: 66, minHeight: 94 },
    sharp: { borderRadius: 0 },
    textBeside: { flexShrink: 1 },
    textBelow: { alignItems: 'center' },
    centredLine: { textAlign: 'center' },
    button: {
      flexGrow: 1,
      alignSelf: 'stretch',
      alignItems: 'center',
      justifyContent: 'center',
      margin: 8,
      borderWidth: 1,
      borderColor: theme.color3,
      borderRadius: 8,
      backgroundColor: theme.color2,
    },
    buttonRow: { flexDirection: 'row' },
    pressed: { opacity: 0.5 },
  }),
);
