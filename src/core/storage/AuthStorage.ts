import type { OAuth2Token } from '@/platform/backend-client';

import { Storage } from './Storage';
import { StorageKeyEnum } from './StorageKeyEnum';

export const AuthStorage = {
  ...Storage,
  getAuthToken: () => Storage.getKey<OAuth2Token>(StorageKeyEnum.AUTH_TOKEN),
  setAuthToken: (token: OAuth2Token) => Storage.set(StorageKeyEnum.AUTH_TOKEN, token),
  deleteAuthToken: () => Storage.delete(StorageKeyEnum.AUTH_TOKEN),
  getProvider: () => Storage.getKey<string>(StorageKeyEnum.PROVIDER),
  getIsAdHoc: () => Storage.getKey<boolean>(StorageKeyEnum.IS_AD_HOC) ?? false,
  setIsAdHoc: (isAdHoc: boolean) => Storage.set(StorageKeyEnum.IS_AD_HOC, isAdHoc),
};
