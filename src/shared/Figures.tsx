import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon, Item, type ItemProps } from '@/design_system/components';
import type { IconDefinition } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** A line of figures within a block. */
export const Figures = ({ children }: { children: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <View style={{ flexDirection: 'row', columnGap: theme.spacingItemsGroup }}>{children}</View>
  );
};

/** A value, with what it is as its description. All in a line are equally wide. */
export const Figure = ({ icon, ...rest }: ItemProps & { icon?: IconDefinition }) => (
  <Item
    size="L"
    sharpBorder
    leftElement={icon && <Icon icon={icon} />}
    style={{ flex: 1 }}
    {...rest}
  />
);
