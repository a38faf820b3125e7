import { PermissionsAndroid, Platform } from 'react-native';

const getPermission = () => PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE!;

/** Whether the app may write into the phone's folders, after asking the user where that is needed. */
export async function checkWritePermission() {
  if (Platform.OS !== 'android') return true;
  try {
    return (await PermissionsAndroid.check(getPermission())) || (await requestWritePermission());
  } catch (error) {
    console.warn(error);
    return false;
  }
}

export async function requestWritePermission() {
  try {
    return (await PermissionsAndroid.request(getPermission())) === 'granted';
  } catch (error) {
    console.warn(error);
    return false;
  }
}
