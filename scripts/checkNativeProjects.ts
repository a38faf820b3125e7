import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { IOSConfig } from 'expo/config-plugins';

import { checkOperator } from '../operators/checkOperator';
import { description } from '../operators/description';
import type { Operator } from '../operators/types';
import { checkLinking, checkProviders, checkRules } from './checkKits';
import { runExpo } from './runExpo';

const root = path.join(__dirname, '..');

/** What native projects are made from, in a folder of its own: a developer's projects stay as they are. */
function copySettings(folder: string) {
  for (const name of ['app.config.ts', 'operators', 'package.json', 'plugins', 'tsconfig.json']) {
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
}

/** The example of each key that no operator can do without. */
function fillIn({ fields, spec }: any): unknown {
  if (!fields) return spec.meta.example;
  const needed = Object.entries<any>(fields).filter(([, field]) => !field.spec.optional);
  return Object.fromEntries(needed.map(([key, field]) => [key, fillIn(field)]));
}

function addBareOperator(folder: string) {
  const operators = path.join(folder, 'operators');
  cpSync(path.join(operators, 'demo'), path.join(operators, 'bare'), { recursive: true });
  const file = path.join(operators, 'bare', 'operator.json');
  writeFileSync(file, JSON.stringify(fillIn(description)));
}

/** Gives the text of a file of the native projects, named by the end of its path. */
function readerOf(folder: string) {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return (name: string) => {
    const file = files.find((entry) => entry.endsWith(path.normalize(`/${name}`)));
    assert(file, `${name} is missing`);
    return readFileSync(path.join(folder, file), 'utf8');
  };
}
type Read = ReturnType<typeof readerOf>;

function findAll(text: string, pattern: RegExp) {
  return [...text.matchAll(pattern)].map(([, found = '']) => found);
}

const PUSH_LOCATION =
  'The push kit would bring its location part, which the app never uses: app.config.ts leaves it out';

function checkAndroid(read: Read, { backend, bundleId, native }: Operator) {
  const activity = read('MainActivity.kt');
  assert.match(activity, /getMainComponentName\(\): String = "src"/);
  assert.match(activity, /setIntent\(intent\)[^]+intent\.data = null/);
  assert.match(read('MainApplication.kt'), /setCustomClientBuilder[^]+loadReactNative/);

  const manifest = read('main/AndroidManifest.xml');
  assert.deepEqual(findAll(manifest, /<uses-permission .+\.permission\.(.+)"\/>/g), [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    // A kit's permission is in the app unless the app's own manifest removes it.
    'DOWNLOAD_WITHOUT_NOTIFICATION" tools:node="remove',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE" tools:node="remove',
    'SYSTEM_ALERT_WINDOW" tools:node="remove',
    'USE_BIOMETRIC" tools:node="remove',
    'USE_FINGERPRINT" tools:node="remove',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28" tools:replace="android:maxSdkVersion',
  ]);

  // Links to the operator's public host, which Android looks up there, and the scheme named like it.
  const host = backend.host.public;
  assert.match(manifest, /android:autoVerify="true"/);
  assert.deepEqual(findAll(manifest, /android:scheme="https" android:host="(.+)"\/>/g), [
    `${host}" android:pathPrefix="/page/`,
    `${host}" android:pathPrefix="/public/cs/`,
    `${host}" android:pathPrefix="/public/pc/`,
    `${host}" android:pathPrefix="/public/v/`,
    `${host}" android:pathPrefix="/public/invite/`,
    `${host}" android:pathPrefix="/public/profile/verify/email/`,
    `${host}" android:pathPrefix="/public/password/reset/`,
  ]);
  assert(manifest.includes(`<data android:scheme="${host}"/>`));

  // The kit's own manifest has placeholders here, and without a value for them no app can be built.
  const [wayBack = ''] = findAll(
    manifest,
    /(<activity [^>]*\.RedirectActivity"[^]+?)<\/activity>|$/g,
  );
  if (native.auth0Domain) assert(wayBack.includes(`android:host="${native.auth0Domain}"`));
  else assert.match(manifest, /\.RedirectActivity" tools:node="remove"\/>/);
  checkProviders(manifest);
  assert(
    /android:allowBackup="false"[^>]* tools:replace="android:allowBackup"/.test(manifest),
    'Android would copy the login to other phones: app.config.ts needs "without-backup"',
  );

  const build = read('app/build.gradle');
  assert(build.includes(`applicationId '${bundleId}'`));
  assert(build.includes(`versionCode ${native.buildNumber ?? 1}\n`));
  assert.doesNotMatch(build, /release \{[^}]*signingConfigs\.debug/);
  checkRules(read('proguard-rules.pro'));
  const switches = read('gradle.properties').split('\n');
  assert(
    switches.includes('android.r8.strictFullModeForKeepRules=false'),
    'Releases for Android would lack what the payment kit creates by its name, and refuse some cards: app.config.ts ' +
      'needs this line for gradle.properties',
  );
  assert(switches.includes('onesignal.disableLocation=true'), PUSH_LOCATION);
}

function checkIphone(read: Read, { backend, integration, name, native }: Operator) {
  const host = backend.host.public;
  const project = IOSConfig.XcodeUtils.sanitizedName(name);
  const delegate = read('AppDelegate.swift');
  assert.match(delegate, /reactNativeFactoryModuleName: String { "src" }/);
  // Lines that a kit writes for the life cycle before that of scenes would not compile.
  assert.doesNotMatch(delegate, /open url/);
  const podfile = read('Podfile');
  assert.match(podfile, /'react-native-maps\/Google'/);
  assert(podfile.includes("ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n"), PUSH_LOCATION);
  checkLinking(podfile, read('Podfile.properties.json'));

  const info = read(`${project}/Info.plist`).replaceAll(/>\s+</g, '><').replaceAll('&amp;', '&');
  // The reasons for what the app asks, in the operator's name.
  assert.deepEqual(findAll(info, /<key>(NS\w+UsageDescription<.key><string>.+? (reads|shows)) /g), [
    `NSCameraUsageDescription</key><string>${name} reads`,
    `NSLocationWhenInUseUsageDescription</key><string>${name} shows`,
  ]);
  assert(info.includes(`<string>${host}</string>`));
  assert(info.includes(`<key>CFBundleVersion</key><string>${native.buildNumber ?? 1}</string>`));
  assert(
    info.includes('<key>ITSAppUsesNonExemptEncryption</key><false/>'),
    'The App Store would ask at each release: app.config.ts needs "usesNonExemptEncryption: false"',
  );
  const { iosUrlScheme } = integration.google ?? {};
  if (iosUrlScheme) assert(info.includes(`<string>${iosUrlScheme}</string>`));

  const rights = read(`${project}.entitlements`);
  assert(rights.includes(`<string>applinks:${host}</string>`));
  if (integration.onesignal) assert.match(rights, /aps-environment<\/key>\s*<string>development</);

  // The app and the extension that shows its notifications, each for developers and for the store.
  const settings = read('project.pbxproj');
  const teams = findAll(settings, /DEVELOPMENT_TEAM = "?(\w+)"?;/g);
  assert.deepEqual(teams, Array(integration.onesignal ? 4 : 2).fill(native.appleTeamId));
  const targets = new Set(findAll(settings, /IPHONEOS_DEPLOYMENT_TARGET = (.+);/g));
  assert.equal(targets.size, 1, `App and extension are for different systems: ${[...targets]}`);
}

/** Xcode and Gradle name no operator. What they start must know whose project it is, and take no other. */
function checkMemory(folder: string, { name, native }: Operator) {
  const script = path.join(folder, 'node_modules/expo-constants/scripts/getAppConfig.js');
  const env = { ...process.env, NODE_ENV: 'production', OPERATOR: '' } as const;
  const project = path.join(folder, 'android');
  const words = [script, project, project, 'android', 'false', 'production'];
  execFileSync(process.execPath, words, { cwd: folder, env });
  const copied = readFileSync(path.join(project, 'app.config'), 'utf8');
  assert.equal(JSON.parse(copied).name, name);
  assert(!copied.includes(native.androidMapsKey) && !copied.includes(native.iosMapsKey));

  const bundle = ['export:embed', '--platform', 'ios', '--entry-file', 'x', '--bundle-output', 'x'];
  assert.throws(
    () => runExpo(bundle, { cwd: folder, env: { OPERATOR: 'stranger' } }),
    /"ios" holds the project of operator "\w+", and this build is for "stranger"/,
  );
}

// The packages must be those that the toolchain was made for.
runExpo(['install', '--check'], { env: { OPERATOR: 'demo' } });
process.env.BUILD_FOR = 'check';
const folder = mkdtempSync(path.join(tmpdir(), 'native-'));
try {
  copySettings(folder);
  addBareOperator(folder);
  for (const name of new Set(['demo', 'bare', process.env.OPERATOR || 'demo'])) {
    const file = path.join(folder, 'operators', name, 'operator.json');
    runExpo(['prebuild', '--clean', '--no-install'], { cwd: folder, env: { OPERATOR: name } });
    const { operator } = checkOperator(JSON.parse(readFileSync(file, 'utf8')), {
      purpose: 'check',
    });
    const read = readerOf(folder);
    checkAndroid(read, operator);
    checkIphone(read, operator);
    checkMemory(folder, operator);
  }
} finally {
  rmSync(folder, { recursive: true });
}
