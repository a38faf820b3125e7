import assert from 'node:assert/strict';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const modules = path.join(__dirname, '../node_modules');
const lock = readFileSync(path.join(modules, '.package-lock.json'), 'utf8');

/** The packages with native code. The projects link them all. */
const kits = Object.keys(JSON.parse(lock).packages)
  .map((place) => path.relative('node_modules', place))
  .filter((name) =>
    ['android', 'apple', 'ios'].some((part) => existsSync(path.join(modules, name, part))),
  )
  .map((name) => {
    const folder = path.join(modules, name);
    const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
    const read = (pattern: RegExp) =>
      files
        .filter((file) => pattern.test(file.replaceAll(path.sep, '/')))
        .map((file) => readFileSync(path.join(folder, file), 'utf8'))
        .join('\n');
    return { name, read };
  });

function findAll(text: string, pattern: RegExp) {
  return [...text.matchAll(pattern)].map(([, found = '']) => found);
}

/** A kit that takes its SDK from Swift's package manager wants dynamic frameworks: static ones end `pod install`. */
export function checkLinking(podfile: string, podfileProperties: string) {
  if (JSON.parse(podfileProperties)['ios.useFrameworks'] === 'dynamic') return;
  for (const { name, read } of kits) {
    const pods = read(/^[^.]+\.(podspec|rb)$/);
    if (!/^\s*spm_dependency\b/m.test(pods)) continue;
    // Some do so only if the Podfile asks for it, the others unless it forbids it.
    if (/\$\w+ \|\| 'cocoapods'/.test(pods) && !podfile.includes("= 'spm'")) continue;
    const [off = '$…'] = findAll(pods, /(\$\w+) == true/g);
    assert(
      podfile.includes(`\n${off} = true\n`),
      `${name} takes its SDK from Swift's package manager, which needs dynamic frameworks, and the Podfile links ` +
        `statically: "pod install" would stop. Let CocoaPods bring it: an option of the kit's plugin in app.config.ts ` +
        `writes "${off} = true".`,
    );
  }
}

/** What kits are compiled with and don't bring. Of each somebody has looked who does, or has written a rule. */
const known = [
  'com.facebook.fbjni:fbjni',
  'com.facebook.react:hermes-android',
  'com.google.android.gms:play-services-wallet',
  'com.stripe:stripe-android-issuing-push-provisioning',
  'io.github.ronickg:openssl',
  'org.webkit:android-jsc',
];

/** R8, which shortens releases, ends them at a class that a kit names and nobody brings, unless a rule allows it. */
export function checkRules(ownRules: string) {
  const rules = kits.map(({ read }) => {
    const [file] = findAll(read(/^android\/build\.gradle/), /consumerProguardFiles\W+([\w.-]+)/g);
    return file ? read(new RegExp(`^android/${file}$`)) : '';
  });
  const allowed = findAll([ownRules, ...rules].join('\n'), /^-dontwarn ([\w.]+)/gm);

  for (const { name, read } of kits) {
    const code = read(/^android\/src\/main\/.+\.(java|kt)$/);
    // A class that a kit looks for before it uses it is one that the app may lack.
    for (const lacking of findAll(code, /\bforName\(\s*"([\w.]+)"/g)) {
      const isUsed = findAll(code, /^import ([\w.]+)/gm).includes(lacking);
      assert(
        !isUsed || allowed.some((start) => lacking.startsWith(start)),
        `${name} names ${lacking} and doesn't bring it: a release for Android would end there. Give app.config.ts a ` +
          `"with-release-rule" of "-dontwarn ${lacking.replace(/\w+$/, '**')}".`,
      );
    }
    for (const artifact of findAll(
      read(/^android\/build\.gradle/),
      /compileOnly\W+([\w.]+:[\w.-]+)/g,
    )) {
      assert(
        known.includes(artifact),
        `${name} is compiled with ${artifact} and doesn't bring it. If nothing else does, a release for Android ends ` +
          'at its classes, unless app.config.ts has a "with-release-rule" for them. Then add it to scripts/checkKits.ts.',
      );
    }
  }
}

/** Android serves one provider for each address. */
export function checkProviders(manifest: string) {
  const owners = new Map<string, string>();
  for (const { read } of kits) {
    for (const provider of findAll(
      read(/^android\/src\/main\/AndroidManifest\.xml$/),
      /(<provider[^>]+)/g,
    )) {
      const [name = ''] = findAll(provider, /android:name="(.+?)"/g);
      const [address = ''] = findAll(provider, /android:authorities="(.+?)"/g);
      if (manifest.includes(`<provider android:name="${name}" tools:node="remove"/>`)) continue;
      const other = owners.get(address);
      assert(
        !other,
        `${name} and ${other} both answer at ${address}. Remove the one that the app can do without, by a ` +
          '"without-component" in app.config.ts.',
      );
      owners.set(address, name);
    }
  }
}
