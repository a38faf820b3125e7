import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';

import { catalogues, fetchCatalogues } from './catalogues';
import { toReadableWords } from './toReadableWords';

export const DEFAULT_LANGUAGE = 'en';

/** Joins a language and an operator's code to the tag of the operator's own wording: "nb-NO-x-zyv". */
export const TENANT_SLANG_SUFFIX = '-x-';

const getFallbackLanguages = (tag = DEFAULT_LANGUAGE) => [
  tag.split(TENANT_SLANG_SUFFIX)[0]!,
  DEFAULT_LANGUAGE,
];

void i18next.use(initReactI18next).init({
  lng: DEFAULT_LANGUAGE,
  fallbackLng: getFallbackLanguages,
  resources: catalogues,
  keySeparator: '.',
  nsSeparator: ':',
  interpolation: { escapeValue: false },
  parseMissingKeyHandler: toReadableWords,
  returnedObjectHandler: toReadableWords,
});

let latestChange = Promise.resolve();

/** Begins with the stored language. Its texts are there at once on phones, and fetched in the browser. */
export function startLanguage(stored: string | null) {
  const tag = stored || DEFAULT_LANGUAGE;
  // In force before they come: without them the app speaks English, but reads in its direction.
  void i18next.changeLanguage(tag);
  latestChange = putInForce(tag).catch(() => {});
  return latestChange;
}

/** Puts a language in force and draws all texts anew. Only the language service may call it. */
export function changeLanguage(tag: string) {
  // One after the other: the language chosen last holds, however long an earlier one's texts take.
  const change = latestChange.then(() => putInForce(tag));
  latestChange = change.catch(() => {});
  return change;
}

async function putInForce(tag: string) {
  const languages = i18next.services.languageUtils.toResolveHierarchy(tag);
  const hasNewTexts = await fetchCatalogues(languages);
  if (hasNewTexts || tag !== i18next.language) await i18next.changeLanguage(tag);
}

/** A text in the language in force, for code outside components. Components use `useTranslation`. */
export const translateKey = (key: string, values?: Record<string, unknown>) =>
  i18next.t(key, values);

/**
 * The reading direction of a language, or of the one in force. (Without its tag the engine would answer for
 * the language whose texts it shows, which is English for a tag without a catalogue.)
 */
export const getTextDirection = (tag = i18next.language) => i18next.dir(tag);
