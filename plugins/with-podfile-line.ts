import { withPodfile, type ConfigPlugin } from 'expo/config-plugins';

/** A line at the start of the Podfile, where the kits' own files already find what it says. */
const withPodfileLine: ConfigPlugin<string> = (config, line) =>
  withPodfile(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(line)) mod.modResults.contents = `${line}\n${contents}`;
    return mod;
  });

export default withPodfileLine;
