import { PermissionsAndroid, Platform } from 'react-native';
import {
  LogLevel,
  OneSignal,
  OSNotificationPermission,
  type NotificationClickEvent,
} from 'react-native-onesignal';

import type { Push } from './types';

export type * from './types';

const ANDROID_13 = 33;

/** Older Androids don't ask: installing the app allows its notifications. */
async function isGrantedOnAndroid() {
  if (Number(Platform.Version) < ANDROID_13) return true;
  const answer = await PermissionsAndroid.request(
    PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS!,
  );
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const push: Push = {
  start(appId) {
    OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.Debug.setAlertLevel(LogLevel.None);
    OneSignal.initialize(appId);
  },

  subscribe(listener) {
    const { Notifications, User } = OneSignal;
    const tell = async () =>
      listener({
        id: (await User.pushSubscription.getIdAsync()) || null,
        isEnabled: await Notifications.getPermissionAsync(),
      });
    Notifications.addEventListener('permissionChange', tell);
    User.pushSubscription.addEventListener('change', tell);
    // The kit tells of changes only, and a device that it knows already brings none.
    void tell();
  },

  onOpened(listener) {
    OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      listener(notification.additionalData ?? {}),
    );
  },

  addTrigger: (key, value) => OneSignal.InAppMessages.addTrigger(key, value),

  async requestPermission() {
    // The kit's own question would stop an Android app whose operator has no push service.
    if (Platform.OS === 'android') return (await isGrantedOnAndroid()) ? 'granted' : 'denied';
    if (await OneSignal.Notifications.requestPermission(false)) return 'granted';
    const permission = await OneSignal.Notifications.permissionNative();
    return permission === OSNotificationPermission.NotDetermined ? 'undetermined' : 'denied';
  },
};
