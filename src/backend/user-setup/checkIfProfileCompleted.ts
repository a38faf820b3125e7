/*
 * Looks for a field that the profile's own rules need and that is empty; finding none means
 * complete. A missing profile has no rules and so passes.
 */
import {
  ProfileFieldTypeEnum,
  type CountrySchema,
  type ProfileSchema,
} from '@/platform/backend-client';

const NEEDED = new Set<unknown>([ProfileFieldTypeEnum.Required, ProfileFieldTypeEnum.Verified]);

/** Whether the profile holds all that the operator asks for. */
export function checkIfProfileCompleted(
  profile?: ProfileSchema | null,
  countryList?: CountrySchema[] | null,
) {
  const country = countryList?.find(({ key }) => key === profile?.country);
  // An unknown country gives undefined here, so an empty state still counts as missing.
  const hasNoStates = country?.states?.length === 0;

  return !Object.entries(profile?.fields ?? {}).some(
    ([name, type]) =>
      NEEDED.has(type) &&
      !profile?.[name as keyof ProfileSchema] &&
      !(name === 'state' && hasNoStates),
  );
}
