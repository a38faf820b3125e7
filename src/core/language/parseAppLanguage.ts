import { DEFAULT_LANGUAGE, TENANT_SLANG_SUFFIX } from '@/translations';

/** Splits a tag like "nb-NO-x-zyv" into the language and the operator's own wording of it. */
export function parseAppLanguage(tag: string) {
  const [withoutDialect = ''] = tag.split(TENANT_SLANG_SUFFIX);
  return { withoutDialect, withDialect: tag, hasTenantSuffix: tag.includes(TENANT_SLANG_SUFFIX) };
}

/** What the backend calls the language: it knows no operator's wording. */
export const toServerLanguage = (tag: string) =>
  parseAppLanguage(tag).withoutDialect || DEFAULT_LANGUAGE;
