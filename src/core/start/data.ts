/*
 * Creates the one store and, on import, starts the fonts, the texts and the restoring of the
 * login. The start's reads are held after the login's attempt, even a failed one, so that they go
 * out with its outcome known.
 */
import { loadAppFonts } from '@/platform/fonts';
import { startLanguage } from '@/translations';

import { UserStorage } from '../storage';
import { holdStartReads } from './holdStartReads';
import { restoreLogin } from './restoreLogin';
import { createStore } from './store';

loadAppFonts();
export const store = createStore();
const textsReady = startLanguage(UserStorage.getUserLanguage());
const reading = restoreLogin(store.dispatch).finally(() => holdStartReads(store));

/** Then the first screen can be drawn, in the driver's language. */
export const whenRestored = Promise.allSettled([reading, textsReady]);
