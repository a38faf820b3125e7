import type { ExpoConfig } from 'expo/config';
import { withPlugins, type ConfigPlugin } from 'expo/config-plugins';

import { nameOperator, readOperator } from './operators/readOperator';
import { orExit } from './operators/Unbuildable';

const operator = orExit(readOperator)();
const folder = `./operators/${nameOperator()}`;
const linkHost = operator.backend.host.public;
const { version = '1.0.0', buildNumber = 1, appleTeamId, auth0Domain } = operator.native;
const googleUrlScheme = operator.integration.google?.iosUrlScheme;

/** The operator's other pages stay with the browser: the app would show nothing. */
const linkPaths = [
  '/page/',
  '/public/cs/',
  '/public/pc/',
  '/public/v/',
  '/public/invite/',
  '/public/profile/verify/email/',
  '/public/password/reset/',
];

/** As a function: the options of the other plugins are copied into the app. */
const withKeys: ConfigPlugin = (config) => {
  const { androidMapsKey, iosMapsKey, androidSigning } = operator.native;
  return withPlugins(config, [
    ['./plugins/with-release-key', { signing: androidSigning }],
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: androidMapsKey, iosGoogleMapsApiKey: iosMapsKey },
    ],
  ]);
};

type Plugins = (NonNullable<ExpoConfig['plugins']>[number] | ConfigPlugin)[];
const plugins: Plugins = [
  ['./plugins/with-operator', nameOperator()],
  ['./plugins/with-root-component', 'src'],
  ['./plugins/with-opened-schemes', ['tel', 'mailto', 'waze']],
  './plugins/with-old-storage-permission',
  // The login belongs to its phone, as it does on iPhones.
  './plugins/without-backup',
  './plugins/with-newest-link',
  './plugins/with-status-as-sent',
  // As the app's own loading screen looks, which follows it.
  [
    'expo-splash-screen',
    {
      image: `${folder}/splash.png`,
      imageWidth: 190,
      backgroundColor: operator.theme.loadingScreenConfig?.backgroundColor ?? '#FFFFFF',
    },
  ],
  // An iPhone shows these reasons when it asks. The kits would give more, for what the app never does.
  [
    'expo-camera',
    {
      cameraPermission: `${operator.name} reads the code on a charger with the camera.`,
      microphonePermission: false,
      recordAudioAndroid: false,
    },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: `${operator.name} shows the chargers near you and how far away they are.`,
      locationAlwaysAndWhenInUsePermission: false,
      locationAlwaysPermission: false,
      locationFullAccuracyPermission: false,
      motionUsagePermission: false,
    },
  ],
  'expo-apple-authentication',
  // Also leaves the login out when Android moves apps from phone to phone, which it does without a backup, too.
  ['expo-secure-store', { faceIDPermission: false }],
  // Without a merchant: only Apple's own way to pay needs one, and then each operator a certificate.
  // Its SDK comes through CocoaPods for now. Later versions will take it from Swift's package manager alone, which
  // needs dynamic frameworks: this project links statically.
  [
    '@stripe/stripe-react-native',
    { merchantIdentifier: '', enableGooglePay: false, disableSPM: true },
  ],
  // It has the address of the web view's, which pages need for the files they ask for. Android serves only one.
  [
    './plugins/without-component',
    { kind: 'provider', name: 'com.reactnativestripesdk.StripeFileProvider' },
  ],
  // It can add cards to Google's wallet, by classes that the app would have to bring.
  ['./plugins/with-release-rule', '-dontwarn com.stripe.android.pushProvisioning.**'],
  // Since version 9 Android's build tools keep a constructor only for rules that name it. The payment kit's SDK
  // creates parts of its cryptography by their names, when a bank wants a card confirmed.
  ['./plugins/with-gradle-property', ['android.r8.strictFullModeForKeepRules', 'false']],
  withKeys,
  // The way back from the operator's page. Without such a page no Android app can be built that has it.
  auth0Domain
    ? ['react-native-auth0', { domain: auth0Domain }]
    : [
        './plugins/without-component',
        { kind: 'activity', name: 'com.auth0.android.provider.RedirectActivity' },
      ],
];
if (googleUrlScheme) {
  plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: googleUrlScheme }]);
}
if (operator.integration.onesignal) {
  // The push kit's plugin has to come first. Xcode writes "production" itself when it exports an app for
  // the store; with it from the start, the developers' own phones would get no messages.
  const options = { mode: 'development', iPhoneDeploymentTarget: '16.4', disableLocation: true };
  plugins.unshift(['onesignal-expo-plugin', options]);
} else {
  // The kit is in every app. This is what its plugin writes to leave its location part out.
  plugins.push(
    ['./plugins/with-gradle-property', ['onesignal.disableLocation', 'true']],
    ['./plugins/with-podfile-line', "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'"],
  );
}

const config: ExpoConfig = {
  name: operator.name,
  slug: 'charge',
  // Links of the operator open the app: web links to its public host, and a scheme named like it.
  // A bank that has confirmed a payment leads back by the second scheme.
  scheme: [linkHost, `${operator.bundleId}.stripe`],
  version,
  icon: `${folder}/icon.png`,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: operator.bundleId,
    versionCode: buildNumber,
    // Since version 13 Android asks only if the app itself names it.
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // What the kits bring along and nothing here uses.
    blockedPermissions: [
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      // The protected store can ask for a finger. The app doesn't.
      'android.permission.USE_BIOMETRIC',
      'android.permission.USE_FINGERPRINT',
    ],
    adaptiveIcon: { foregroundImage: `${folder}/icon.png`, backgroundColor: operator.colour },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkPaths.map((pathPrefix) => ({
          scheme: 'https',
          host: linkHost,
          pathPrefix,
        })),
      },
    ],
  },
  ios: {
    bundleIdentifier: operator.bundleId,
    buildNumber: `${buildNumber}`,
    appleTeamId,
    // It only speaks to servers as every app does: so the store doesn't ask at each release.
    config: { usesNonExemptEncryption: false },
    associatedDomains: [`applinks:${linkHost}`],
    infoPlist: { LSApplicationQueriesSchemes: ['comgooglemaps', 'waze'] },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${folder}/icon.png` },
  plugins: plugins as ExpoConfig['plugins'],
};

export default config;
