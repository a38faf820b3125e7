import { overlay } from '../world/overlay';
import { settingsOf } from '../world/settingsOf';
import type { Caller } from './Handlers';

/** What the operator asks of this driver. */
export const userSettingsOf = ({ world, country, account }: Caller) =>
  overlay(settingsOf(world, country).user, account.settings);
