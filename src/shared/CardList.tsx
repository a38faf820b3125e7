import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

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
