import assert from 'node:assert/strict';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { runExpo } from './runExpo';

const root = path.join(__dirname, '..');

/** What native projects are made from, in a folder of its own: a developer's projects stay as they are. */
function copySettings(folder: string) {
  for (const name of ['app.config.ts', 'operators', 'package.json', 'plugins', 'tsconfig.json']) {
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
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

function findAll(text: string, pattern: RegExp) {
  return [...text.matchAll(pattern)].map(([, found = '']) => found);
}

function checkAndroid(read: (name: string) => string) {
  const activity = read('MainActivity.kt');
  assert.match(activity, /getMainComponentName\(\): String = "src"/);
  assert.match(activity, /setIntent\(intent\)[^]+intent\.data = null/);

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
  assert.match(manifest, /android:autoVerify="true"/);
  assert.deepEqual(findAll(manifest, /"https" android:host="charge\.demo\.test" (.+)\/>/g), [
    'android:pathPrefix="/page/"',
    'android:pathPrefix="/public/cs/"',
    'android:pathPrefix="/public/pc/"',
    'android:pathPrefix="/public/v/"',
    'android:pathPrefix="/public/invite/"',
    'android:pathPrefix="/public/profile/verify/email/"',
    'android:pathPrefix="/public/password/reset/"',
  ]);
  assert.match(manifest, /<data android:scheme="charge\.demo\.test"\/>/);
}

function checkIphone(read: (name: string) => string) {
  assert.match(read('AppDelegate.swift'), /withModuleName: "src"/);

  const info = read('DemoCharge/Info.plist').replaceAll(/>\s+</g, '><');
  // The reasons for what the app asks, in the operator's name.
  assert.deepEqual(findAll(info, /<key>(NS\w+UsageDescription<.key><string>\S+ \S+)/g), [
    'NSCameraUsageDescription</key><string>Demo Charge',
    'NSLocationWhenInUseUsageDescription</key><string>Demo Charge',
  ]);
  assert.match(info, /<string>charge\.demo\.test<\/string>/);

  const rights = read('DemoCharge.entitlements');
  assert.match(rights, /<string>applinks:charge\.demo\.test<\/string>/);
  assert.match(rights, /<key>aps-environment<\/key>\s*<string>development</);

  // The app and the extension that shows its notifications, each for developers and for the store.
  const project = read('project.pbxproj');
  assert.deepEqual(findAll(project, /DEVELOPMENT_TEAM = (.+);/g), Array(4).fill('DEMOTEAM00'));
  const targets = new Set(findAll(project, /IPHONEOS_DEPLOYMENT_TARGET = (.+);/g));
  assert.equal(targets.size, 1, `App and extension are for different systems: ${[...targets]}`);
}

// The packages must be those that the toolchain was made for.
runExpo(['install', '--check']);
const folder = mkdtempSync(path.join(tmpdir(), 'native-'));
try {
  copySettings(folder);
  runExpo(['prebuild', '--no-install'], { cwd: folder });
  const read = readerOf(folder);
  checkAndroid(read);
  checkIphone(read);
} finally {
  rmSync(folder, { recursive: true });
}
