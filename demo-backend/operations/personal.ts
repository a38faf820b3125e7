/*
 * Says that no personal charge point exists, whatever identifier is asked for.
 */
import type { Handlers } from './Handlers';

export const personal: Handlers<'personal'> = {
  getPersonalChargePointByEvseIdentifierExists: () => ({ exists: false }),
};
