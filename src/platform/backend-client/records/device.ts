import type { Identifier } from './common';

/** For push messages. */
export type RegisterDeviceSchema = {
  model: string;
  manufacturer: string;
  /** The unique id. */
  device: string;
  pushNotificationToken: string;
  pushEnabled: boolean;
  /** The `id` of the settings' `notifications`. */
  integrationId: Identifier;
};

export type UpgradeCheckSchema = {
  /** The app's version. */
  version: string;
  /** The app's build number. */
  build: string;
  /** The model's code. */
  device: string;
  deviceId: string;
  manufacturer: string;
  model: string;
  platform: 'ios' | 'android';
};
