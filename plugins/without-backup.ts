import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/** Android's `allowBackup: false` holds against what the manifests of kits say. Else theirs would stop the build. */
const withoutBackup: ConfigPlugin = (config) => {
  const { Manifest } = AndroidConfig;
  config.android = { ...config.android, allowBackup: false };
  return withAndroidManifest(config, (mod) => {
    Manifest.ensureToolsAvailable(mod.modResults);
    const { $ } = Manifest.getMainApplicationOrThrow(mod.modResults);
    Object.assign($, { 'tools:replace': 'android:allowBackup' });
    return mod;
  });
};

export default withoutBackup;
