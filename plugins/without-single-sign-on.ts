import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

const ACTIVITY = 'com.auth0.android.provider.RedirectActivity';

/** The kit's way back from the operator's page. Without such a page no Android app can be built that has it. */
const withoutSingleSignOn: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { Manifest } = AndroidConfig;
    const application = Manifest.getMainApplicationOrThrow(mod.modResults);
    Manifest.ensureToolsAvailable(mod.modResults);
    const others = application.activity?.filter(({ $ }) => $['android:name'] !== ACTIVITY) ?? [];
    const removed = { $: { 'android:name': ACTIVITY, 'tools:node': 'remove' } };
    application.activity = [...others, removed as (typeof others)[number]];
    return mod;
  });

export default withoutSingleSignOn;
