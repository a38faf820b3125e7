import { writeProfile } from '../backend-client/writeProfile';
import { UserStorage } from '../storage';
import { toServerLanguage } from './parseAppLanguage';

/** Tells the backend which language the driver speaks. */
export async function noteLanguage(locale: string) {
  await writeProfile({ locale });
  const isLatest = toServerLanguage(UserStorage.getUserLanguage() ?? '') === locale;
  if (isLatest) UserStorage.setIsLanguageUnheard(false);
}
