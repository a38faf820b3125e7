import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

export type Platform = 'android' | 'ios';

interface Specs {
  modules: Record<string, { components?: Record<string, { excludedPlatforms?: string[] }> }>;
}

const modules = path.join(__dirname, '..', '..', 'node_modules');
const { combineSchemasInFileList: readSpecs } = createRequire(
  path.join(modules, 'react-native', 'package.json'),
)('@react-native/codegen/lib/cli/combine/combine-js-to-schema');

/** What a native project is told of the installed kits. */
function askForKits(command: string, platform: Platform) {
  const program = path.join(modules, 'expo-modules-autolinking', 'bin', 'expo-modules-autolinking');
  const words = [program, command, '--platform', platform, '--json'];
  const { stdout } = spawnSync(process.execPath, words, { cwd: modules, encoding: 'utf8' });
  return JSON.parse(stdout);
}

/** Those of which a kit gives a description, from which the build writes their interface. */
function findDescribed(kit: string, platform: Platform) {
  const { codegenConfig } = JSON.parse(readFileSync(path.join(kit, 'package.json'), 'utf8'));
  if (!codegenConfig) return [];
  const specs: Specs = readSpecs([path.join(kit, codegenConfig.jsSrcsDir)], platform);
  return Object.values(specs.modules)
    .flatMap(({ components = {} }) => Object.entries(components))
    .filter(([, { excludedPlatforms = [] }]) =>
      excludedPlatforms.every((excluded) => excluded.toLowerCase() !== platform),
    )
    .map(([name]) => name);
}

/** Those that only native code tells of: of Expo's kind, and an iPhone's of the older kind. */
function findDeclared(kit: string, platform: Platform) {
  const folder = path.join(kit, platform);
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(kt|mm?|swift)$/.test(file))
    .flatMap((file) => {
      const text = readFileSync(path.join(folder, file), 'utf8');
      const [, older] = /@implementation (\w+)Manager\b[^]*RCT_EXPORT_MODULE\(\)/.exec(text) ?? [];
      const [, module] = /\bName\("(\w+)"\)[^]*\bView\(/.exec(text) ?? [];
      return [older ?? [], module ? `ViewManagerAdapter_${module}` : []].flat();
    });
}

/** The names of all views that the installed kits bring to a phone. */
export function findComponents(platform: Platform) {
  const { dependencies } = askForKits('react-native-config', platform);
  const kits = (Object.values(dependencies) as { root: string }[]).map(({ root }) => root);
  const ofExpo = (askForKits('resolve', platform).modules as { packageName: string }[]).map(
    ({ packageName }) => path.join(modules, packageName),
  );
  return new Set([
    ...kits.flatMap((kit) => findDescribed(kit, platform)),
    ...new Set([...kits, ...ofExpo].flatMap((kit) => findDeclared(kit, platform))),
  ]);
}
