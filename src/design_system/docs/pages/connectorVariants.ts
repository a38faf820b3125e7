/** Each plug once, in the order in which the catalogue shows them. */
export const plugVariants = [
  'avcon',
  'catarc',
  'cee16',
  'cee32',
  'chademo',
  'ccs1',
  'ccs2',
  'gb-t-ac',
  'inductive',
  'nema-5-20',
  'schuko',
  'nacs',
  'j1772',
  'type2',
  'type3',
  'type-e-french',
  'type-g-british',
  'type-j-swiss',
];

export const variantOptions =
  "'ac' | 'avcon' | 'cable' | 'catarc' | 'cee16' | 'cee32' | 'chademo' | 'combo1' | 'combo2' | 'ccs1' | 'ccs2'  | 'dc' | 'gb-t-ac' | 'inductive' | 'nema-5-20' | 'schuko' | 'nacs' | 'j1772' | 'type1' | 'type2' | 'type3' | 'type-e-french' | 'type-g-british' | 'type-j-swiss' | 'unoccupied'";
