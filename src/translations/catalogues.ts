export interface Texts {
  [level: string]: string | Texts;
}
/** A language's texts by namespace. */
type Catalogue = Record<string, Texts>;

interface Index {
  bundled: Record<string, () => Catalogue>;
  separate: Record<string, () => Promise<{ default: Catalogue }>>;
}

// Written by writeCatalogues.js before a build or a test run.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { bundled, separate } = require('../../.cache/catalogues') as Index;

/** The catalogue of every language by its tag. Each is parsed when a text is first looked up in it. */
export const catalogues: Record<string, Catalogue> = {};

Object.entries(bundled).forEach(([tag, read]) => {
  const keep = (value: Catalogue) => {
    Object.defineProperty(catalogues, tag, { value });
    return value;
  };
  Object.defineProperty(catalogues, tag, {
    configurable: true,
    enumerable: true,
    get: () => keep(read()),
  });
});

/**
 * In the browser all languages but English are files of their own; phones have nothing to fetch.
 * Tells whether new texts came.
 */
export async function fetchCatalogues(tags: readonly string[]) {
  const absent = tags.filter((tag) => separate[tag] && !(tag in catalogues));
  await Promise.all(
    absent.map(async (tag) => {
      catalogues[tag] = (await separate[tag]!()).default;
    }),
  );
  return absent.length > 0;
}
