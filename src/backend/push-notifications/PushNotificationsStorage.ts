import { Storage, StorageKeyEnum } from '@/core/storage';

import { PermissionStatus } from './PermissionStatus';

const KEY = StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS;

export const PushNotificationsStorage = {
  ...Storage,
  getPermissionStatus: () =>
    Storage.getKey<PermissionStatus>(KEY) ?? PermissionStatus.NotDetermined,
  setPermissionStatus: (status: PermissionStatus) => Storage.set(KEY, status),
};
