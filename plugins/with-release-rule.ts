import { appendFileSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

/** Android's releases are shortened by the kits' own rules. This adds one that they lack. */
const withReleaseRule: ConfigPlugin<string> = (config, rule) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const file = path.join(mod.modRequest.platformProjectRoot, 'app', 'proguard-rules.pro');
      if (!readFileSync(file, 'utf8').includes(rule)) appendFileSync(file, `${rule}\n`);
      return mod;
    },
  ]);

export default withReleaseRule;
