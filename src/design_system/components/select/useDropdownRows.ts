import { useState } from 'react';

import type { DropdownItem } from './types';

/** The entries that a search leaves, and the one that the keys have reached (-1 for none). */
export const useDropdownRows = <Item extends DropdownItem<unknown>>(items: Item[]) => {
  const [searchText, setSearchText] = useState('');
  const [activeRow, setActiveRow] = useState(-1);
  const found = searchItems(items, searchText);

  return {
    found,
    activeRow,
    search(text: string) {
      const first = searchItems(items, text).findIndex((item) => !item.disabled);
      setSearchText(text);
      setActiveRow(text ? first : -1);
    },
    /** Goes from a row to the next one that can be picked. */
    move(from: number, by: 1 | -1) {
      let row = from + by;
      while (found[row]?.disabled) row += by;
      if (found[row]) setActiveRow(row);
    },
  };
};

// "Osterreich" finds "Österreich".
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();

/** The items whose label holds the text, whatever its case and accents. */
export const searchItems = <Item extends { label: string }>(items: Item[], text: string) => {
  const wanted = plain(text.trim());
  return wanted ? items.filter(({ label }) => plain(label).includes(wanted)) : items;
};
