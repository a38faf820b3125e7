import type { OAuth2Token } from '@/platform/backend-client';

import { Storage } from './Storage';
import { StorageKeyEnum } from './StorageKeyEnum';

export const AuthStorage = {
  ...Storage,
  getAuthToken: () => Storage.getRecord<OAuth2Token>(StorageKeyEnum.AUTH_TOKEN),
  setAuthToken: (token: OAuth2Token) => Storage.set(StorageKeyEnum.AUTH_TOKEN, token),
  getProvider: () => Storage.getText(StorageKeyEnum.PROVIDER),
  getIsAdHoc: () => Storage.getFlag(StorageKeyEnum.IS_AD_HOC) ?? false,
  setIsAdHoc: (isAdHoc: boolean) => Storage.set(StorageKeyEnum.IS_AD_HOC, isAdHoc),
};
