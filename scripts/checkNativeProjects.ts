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
import { checkPods, checkProviders, checkRules, findAll } from './checkKits';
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

/** Gives the text of a file of the native projects, named by the end of its path, without blanks between tags. */
function readerOf(folder: string) {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return (name: string) => {
    const file = files.find((entry) => entry.endsWith(path.normalize(`/${name}`)));
    assert(file, `${name} is missing`);
    return readFileSync(path.join(folder, file), 'utf8').replaceAll(/>\s+</g, '><');
  };
}
type Read = ReturnType<typeof readerOf>;

/** What has to stand in a file, under the name of that which writes it. */
function checkParts(text: string, parts: Record<string, string | RegExp>) {
  for (const [writer, part] of Object.entries(parts)) {
    const isThere = typeof part === 'string' ? text.includes(part) : part.test(text);
    assert(isThere, `app.config.ts needs "${writer}", which writes ${part} into a native project.`);
  }
}

function checkAndroid(read: Read, { backend, bundleId, native }: Operator) {
  const manifest = read('main/AndroidManifest.xml');
  assert.deepEqual(findAll(manifest, /<uses-permission [^>]+\.permission\.(.+?)"\/>/g), [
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
    'WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28" tools:node="replace',
  ]);
  checkProviders(manifest);

  // The links that open the app. iPhones learn of them from a file that the README gives.
  const host = backend.host.public;
  const readme = readFileSync(path.join(root, 'README.md'), 'utf8');
  assert.deepEqual(
    findAll(manifest, /android:scheme="https" android:host=".+?" android:pathPrefix="(.+?)"/g),
    findAll(readme, /"\/": "(.+)\*"/g),
  );
  checkParts(manifest, {
    autoVerify: 'android:autoVerify="true"',
    intentFilters: `<data android:scheme="https" android:host="${host}"`,
    scheme: `<data android:scheme="${host}"/><data android:scheme="${bundleId}.stripe"/>`,
    'with-opened-schemes': '<data android:scheme="waze"/>',
    'without-backup': /android:allowBackup="false"[^>]* tools:replace="android:allowBackup"/,
    'expo-secure-store': '"@xml/secure_store_data_extraction_rules"',
    // The kit's own manifest has placeholders here, and without a value for them no app can be built.
    ...(native.auth0Domain
      ? { 'react-native-auth0': `android:host="${native.auth0Domain}"` }
      : { 'without-component': '.RedirectActivity" tools:node="remove"/>' }),
  });

  checkParts(read('MainActivity.kt'), {
    'with-root-component': 'getMainComponentName(): String = "src"',
    'with-newest-link': /setIntent\(intent\)[^]+intent\.data = null/,
  });
  checkParts(read('MainApplication.kt'), {
    'with-status-as-sent': /setCustomClientBuilder[^]+loadReactNative/,
  });
  checkParts(read('app/build.gradle'), {
    package: `applicationId '${bundleId}'`,
    versionCode: `versionCode ${native.buildNumber ?? 1}\n`,
    'with-release-key': /release \{[^}]*signingConfigs\.release/,
  });
  checkParts(read('gradle.properties'), {
    'with-gradle-property': '\nandroid.r8.strictFullModeForKeepRules=false',
    disableLocation: '\nonesignal.disableLocation=true',
  });
  checkRules(read('proguard-rules.pro'));
}

function checkIphone(read: Read, { backend, bundleId, integration, name, native }: Operator) {
  const host = backend.host.public;
  const delegate = read('AppDelegate.swift');
  checkParts(delegate, { 'with-root-component': 'reactNativeFactoryModuleName: String { "src" }' });
  // Lines that a kit writes for the life cycle before that of scenes would not compile.
  assert.doesNotMatch(delegate, /open url/);

  const podfile = read('Podfile');
  checkPods(podfile);
  checkParts(podfile, {
    'react-native-maps': "'react-native-maps/Google'",
    disableLocation: "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n",
  });

  const project = IOSConfig.XcodeUtils.sanitizedName(name);
  const info = read(`${project}/Info.plist`).replaceAll('&amp;', '&');
  // The reasons for what the app asks, in the operator's name. Kits write more of them unless their options say no.
  assert.deepEqual(findAll(info, /<key>(NS\w+Usage.+?)(?: (?:reads|shows) .+?)?<\/string>/g), [
    `NSCameraUsageDescription</key><string>${name}`,
    `NSLocationWhenInUseUsageDescription</key><string>${name}`,
  ]);
  checkParts(info, {
    scheme: `<string>${host}</string><string>${bundleId}.stripe</string>`,
    '@react-native-google-signin/google-signin': integration.google?.iosUrlScheme ?? '',
    buildNumber: `<key>CFBundleVersion</key><string>${native.buildNumber ?? 1}</string>`,
    'usesNonExemptEncryption: false': '<key>ITSAppUsesNonExemptEncryption</key><false/>',
  });

  checkParts(read(`${project}.entitlements`), {
    associatedDomains: `<string>applinks:${host}</string>`,
    'expo-apple-authentication': '<key>com.apple.developer.applesignin</key>',
    'onesignal-expo-plugin': integration.onesignal
      ? '<key>aps-environment</key><string>development</string>'
      : '',
  });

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
