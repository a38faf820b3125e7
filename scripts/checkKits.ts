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

export function findAll(text: string, pattern: RegExp) {
  return [...text.matchAll(pattern)].map(([, found = '']) => found);
}

/** The kits that can take their SDK from Swift's package manager, and the line of the Podfile that keeps them from it. */
const swiftPackages: Record<string, string> = {
  // It only does so where the Podfile asks for it.
  '@react-native-google-signin/google-signin': '',
  '@stripe/stripe-react-native': '$StripeDisableSPM = true',
};

/** Swift's packages need dynamic frameworks, and the Podfile links statically: together they end `pod install`. */
export function checkPods(podfile: string) {
  for (const { name, read } of kits) {
    if (!/^\s*spm_dependency\b/m.test(read(/^[^.]+\.(podspec|rb)$/))) continue;
    const line = swiftPackages[name];
    const fault = `"pod install" would end at ${name}, whose SDK comes from Swift's package manager`;
    assert(
      line !== undefined,
      `${fault}. Find out how CocoaPods brings it, for scripts/checkKits.ts.`,
    );
    assert(podfile.includes(line), `${fault}: its plugin in app.config.ts has to write "${line}".`);
  }
}

/** What kits are compiled with and don't bring. Somebody else does, or a rule lets releases do without. */
const lacking: Record<string, string> = {
  'com.facebook.fbjni:fbjni': '',
  'com.facebook.react:hermes-android': '',
  'com.google.android.gms:play-services-wallet': '',
  'com.stripe:stripe-android-issuing-push-provisioning':
    '-dontwarn com.stripe.android.pushProvisioning.**',
  'io.github.ronickg:openssl': '',
  'org.webkit:android-jsc': '',
};

/** R8, which shortens releases for Android, ends them at a class that a kit names and nobody brings. */
export function checkRules(rules: string) {
  for (const { name, read } of kits) {
    const build = read(/^android\/build\.gradle/);
    for (const artifact of findAll(build, /compileOnly\W+([\w.]+:[\w.-]+)/g)) {
      const rule = lacking[artifact];
      const fault = `A release for Android would end at ${artifact}, which ${name} names and doesn't bring`;
      assert(rule !== undefined, `${fault}. Find out who does, for scripts/checkKits.ts.`);
      assert(
        rules.includes(rule),
        `${fault}: app.config.ts needs the "with-release-rule" "${rule}".`,
      );
    }
  }
}

/** Android serves one provider for each address. */
export function checkProviders(manifest: string) {
  const providers = kits
    .flatMap(({ read }) =>
      findAll(read(/^android\/src\/main\/AndroidManifest\.xml$/), /(<provider[^>]+)/g),
    )
    .map((provider) => /android:name="(.+?)"[^]+android:authorities="(.+?)"/.exec(provider) ?? [])
    .filter(
      ([, name]) => !manifest.includes(`<provider android:name="${name}" tools:node="remove"/>`),
    );
  for (const [, , address] of providers) {
    const names = providers.filter(([, , other]) => other === address).map(([, name]) => name);
    assert(
      names.length === 1,
      `${names.join(' and ')} both answer at ${address}. Remove the one that the app can do without, by a ` +
        '"without-component" in app.config.ts.',
    );
  }
}
