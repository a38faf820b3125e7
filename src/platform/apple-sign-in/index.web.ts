/*
 * Answers a web sign-in with whatever `playSignIn` gives for these two fixed texts.
 */
import { playSignIn } from '../browser-device';
import type { AppleSignIn } from './types';

export const appleSignIn: AppleSignIn = {
  signIn: () => playSignIn('apple.signIn', 'apple-code'),
};
