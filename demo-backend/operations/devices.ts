import type { Handlers } from './Handlers';

export const devices: Handlers<'devices'> = {
  createDeviceWithDeviceId: () => undefined,
};
