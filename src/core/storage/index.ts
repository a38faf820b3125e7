export { AuthStorage } from './AuthStorage';
export { parseJson, Storage, storageInstance } from './Storage';
export { DEV_SERVER_KEYS, StorageKeyEnum } from './StorageKeyEnum';
export { UserStorage } from './UserStorage';
