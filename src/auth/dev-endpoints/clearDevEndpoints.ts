import { Storage, StorageKeyEnum } from '@/core/storage';
import { restart } from '@/platform/restart';

const { OPERATOR_COUNTRY, PUSH_NOTIFICATIONS_PERMISSION_STATUS } = StorageKeyEnum;

/** Takes the app back to the build's own deployment, and signs the tester out. */
export async function clearDevEndpoints() {
  Storage.clearAllExcept([OPERATOR_COUNTRY, PUSH_NOTIFICATIONS_PERMISSION_STATUS]);
  // The language is gone as well: the app starts in English.
  restart.setRightToLeft(false);
  await restart.restart();
}
