import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

import { MARK } from '../operators/chooseOperator';

/** A native project remembers its operator: what builds it later bundles that one's app, and no other's. */
const withOperator: ConfigPlugin<string> = (config, name) =>
  (['android', 'ios'] as const).reduce(
    (result, system) =>
      withDangerousMod(result, [
        system,
        (mod) => {
          writeFileSync(path.join(mod.modRequest.platformProjectRoot, MARK), `${name}\n`);
          return mod;
        },
      ]),
    config,
  );

export default withOperator;
