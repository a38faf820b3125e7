/*
 * Checks getTaxNote with a small t that fills the name into the given text; a text without a place
 * for it gets the name in front.
 */
import type { TFunction } from 'i18next';

import { getTaxNote } from './summaryTexts';

test.each([
  ['{{taxName}} included', 'VAT', 'VAT included'],
  ['sh {{taxName}}', 'VAT', 'sh VAT'],
  ['einschließlich', 'VAT', 'VAT einschließlich'],
  ['{{taxName}} included', null, undefined],
])('"%s" with the tax %s', (text, name, note) => {
  const t = (_: string, { taxName }: { taxName: string }) => text.replace('{{taxName}}', taxName);
  expect(getTaxNote(t as unknown as TFunction, name)).toBe(note);
});
