import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/** Since version 10 Android lets every app write into the downloads: it asks on older ones only. */
const withOldStoragePermission: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const permission = mod.modResults.manifest['uses-permission']?.find(
      ({ $ }) => $['android:name'] === 'android.permission.WRITE_EXTERNAL_STORAGE',
    );
    if (!permission) throw new Error('The Android manifest has no WRITE_EXTERNAL_STORAGE');
    // In place of the kits' own entries: one of them has no limit, and Expo's build would drop this one for it.
    const { 'android:name': name } = permission.$;
    const limit = { 'android:maxSdkVersion': '28', 'tools:node': 'replace' };
    Object.assign(permission, { $: { 'android:name': name, ...limit } });
    return mod;
  });

export default withOldStoragePermission;
