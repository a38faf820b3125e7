import { Storage, StorageKeyEnum } from '@/core/storage';

/** What the user answered when he was asked about notifications. */
export enum PermissionStatus {
  NotDetermined,
  Denied,
  Authorized,
}

const KEY = StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS;

export const PushNotificationsStorage = {
  ...Storage,
  getPermissionStatus: () =>
    Storage.getNumber<PermissionStatus>(KEY) ?? PermissionStatus.NotDetermined,
  setPermissionStatus: (status: PermissionStatus) => Storage.set(KEY, status),
};
