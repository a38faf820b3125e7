/*
 * Stores a device's registration with the caller's account; the same id again replaces it.
 */
import type { Handlers } from './Handlers';

export const devices: Handlers<'devices'> = {
  createDeviceWithDeviceId: ({ world, accountKey: account }, id, registration) => {
    world.data.devices[id] = { ...registration, account };
  },
};
