/** One text in the operator's languages. */
export type Texts = { en: string; ar?: string; de?: string; 'nb-NO'?: string };

/** The entry of that language, or the English one. */
export const inLanguage = <Entry>(entries: { en: Entry }, language: string): Entry =>
  Object.hasOwn(entries, language) ? (entries as Record<string, Entry>)[language]! : entries.en;

/** The app writes Serbian in Latin letters, and so does its operator. */
export const nameCountry = (code: string, language: string) =>
  new Intl.DisplayNames([language === 'sr' ? 'sr-Latn' : language], { type: 'region' }).of(code) ??
  code;
