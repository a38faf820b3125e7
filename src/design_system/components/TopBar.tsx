import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { Typography } from './Typography';

type TopBarProps = Omit<ViewProps, 'children'> & {
  /** Stands in place of `mainElement`. */
  title?: string;
  leftElement?: ReactNode;
  mainElement?: ReactNode;
  rightElement?: ReactNode;
  /** On a ground of its own; not with a title. */
  filled?: boolean;
};

/** More characters than two lines of large letters hold on a phone. */
const LONG_TITLE = 50;

/** A screen's header: an element at each end, a title or an element between them. */
export const TopBar = ({
  title,
  leftElement,
  mainElement,
  rightElement,
  filled = false,
  style,
  ...rest
}: TopBarProps) => {
  const styles = useStyles();
  if (filled && title) throw new Error('TopBar with title does not support "filled" styles.');

  return (
    <View {...rest} style={[styles.bar, filled && styles.filled, style]}>
      {leftElement && <View style={styles.left}>{leftElement}</View>}
      <View style={styles.main}>
        {title ? (
          <Typography
            type={title.length > LONG_TITLE ? 'h2' : 'h1'}
            accessibilityRole="header"
            numberOfLines={2}
          >
            {title}
          </Typography>
        ) : (
          mainElement
        )}
      </View>
      {rightElement && <View style={styles.right}>{rightElement}</View>}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      flexWrap: 'nowrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: '100%',
      // Two lines of a large system font need more.
      minHeight: 64,
      paddingVertical: theme.spacingXXS,
      paddingHorizontal: 16,
    },
    filled: { backgroundColor: theme.color1 },
    left: { marginEnd: theme.spacingS },
    main: { flex: 1 },
    right: { marginStart: theme.spacingS },
  }),
);
