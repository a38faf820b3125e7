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
