import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/** Android tells an app only of programs for the kinds of links that its manifest lists. */
const withOpenedSchemes: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (mod) => {
    const [queries] = mod.modResults.manifest.queries;
    if (!queries) throw new Error('The Android manifest has no <queries>');
    const intents = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    queries.intent = [...(queries.intent ?? []), ...intents];
    return mod;
  });

export default withOpenedSchemes;
