import type { Ref } from 'react';
import { FlatList, View, type FlatListProps } from 'react-native';

import { useTheme } from '@/design_system/theme';

interface CardListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** A long list of cards, a few of which fill the screen: what is in sight is drawn first, the rest bit by bit. */
export const CardList = <Item,>(props: CardListProps<Item>) => (
  <FlatList
    initialNumToRender={5}
    maxToRenderPerBatch={5}
    showsVerticalScrollIndicator={false}
    {...props}
  />
);

/**
 * Stands between the cards of a list, as its `ItemSeparatorComponent`. A `gap` belongs to no card: a list that looks
 * there for the last card to draw finds none, and draws them all.
 */
export const CardGap = () => {
  const { theme } = useTheme();
  return <View style={{ height: theme.spacingS }} />;
};
