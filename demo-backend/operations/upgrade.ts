/*
 * Answers the upgrade check with nothing, whoever asks.
 */
import type { Handlers } from './Handlers';

export const upgrade: Handlers<'upgrade'> = {
  createUpgradeCheck: () => undefined,
};
