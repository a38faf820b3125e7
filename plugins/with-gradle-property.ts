/*
 * Sets one property for Gradle in the Android project, in place of earlier entries with its key.
 */
import { withGradleProperties, type ConfigPlugin } from 'expo/config-plugins';

/** A line of `android/gradle.properties`. */
const withGradleProperty: ConfigPlugin<[key: string, value: string]> = (config, [key, value]) =>
  withGradleProperties(config, (mod) => {
    // Comments and blank lines stay.
    const others = mod.modResults.filter((line) => line.type !== 'property' || line.key !== key);
    mod.modResults = [...others, { type: 'property', key, value }];
    return mod;
  });

export default withGradleProperty;
