import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Icon, Item, type ItemProps } from '@/design_system/components';
import type { IconDefinition } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** Beside another figure, a sum in larger letters than these would lose its unit. */
const LARGEST_SCALE_SIDE_BY_SIDE = 1.2;

/** A line of figures within a block; in large letters one goes under the other. */
export const Figures = ({ children }: { children: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingItemsGroup }}>
      {children}
    </View>
  );
};

/** Of so many characters, as "1.234.567,00", a number would be broken between two of its digits. */
const LONG_NUMBER = /\d[\d.,'\u00a0]{9,}\d/;

/** A value, with what it is as its description. All in a line are equally wide. */
export const Figure = ({ icon, ...rest }: ItemProps & { icon?: IconDefinition }) => {
  const { theme } = useTheme();
  const { fontScale } = useWindowDimensions();
  const isLong = rest.size !== 'S' && LONG_NUMBER.test(rest.title ?? '');
  return (
    <Item
      size="L"
      sharpBorder
      leftElement={icon && <Icon icon={icon} />}
      titleStyle={isLong && { fontSize: theme.fonts.fontsHeadingsH2FontSize }}
      style={{ flex: 1, minWidth: fontScale > LARGEST_SCALE_SIDE_BY_SIDE ? '60%' : 0 }}
      {...rest}
    />
  );
};
