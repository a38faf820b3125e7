import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

type Kind = 'activity' | 'provider';
type Components = Partial<Record<Kind, { $: Record<string, string> }[]>>;

/** An Android app has all that the manifests of its kits name, unless its own removes it. */
const withoutComponent: ConfigPlugin<{ kind: Kind; name: string }> = (config, { kind, name }) =>
  withAndroidManifest(config, (mod) => {
    const { Manifest } = AndroidConfig;
    const application = Manifest.getMainApplicationOrThrow(mod.modResults) as Components;
    Manifest.ensureToolsAvailable(mod.modResults);
    const others = application[kind]?.filter(({ $ }) => $['android:name'] !== name) ?? [];
    application[kind] = [...others, { $: { 'android:name': name, 'tools:node': 'remove' } }];
    return mod;
  });

export default withoutComponent;
