const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

/** What the newest versions of some packages still have wrong: the file, what stands there, what has to. */
const faults = [
  // Expo adds the ending itself by now.
  ['onesignal-expo-plugin/dist/index.js', '"expo/config-plugins.js"', '"expo/config-plugins"'],
  // Since an iPhone's app follows scenes it hears of links by itself. The lines for it would stand in a class
  // that has no such method.
  [
    'react-native-auth0/lib/commonjs/plugin/withAuth0.js',
    "src.includes('RCTLinkingManager.application')",
    "src.includes('ExpoReactNativeFactoryProvider')",
  ],
  // The map of an iPhone takes a picture of a marker that was never part of a screen: without this, no text
  // in it has a size.
  [
    'react-native-maps/ios/AirGoogleMaps/AIRGoogleMapMarker.m',
    '        [_realMarker setIconView:_iconView];',
    '        [_iconView layoutIfNeeded];\n        [_realMarker setIconView:_iconView];',
  ],
  // A marker's callout can come after a press on it, which had shown nothing or another one.
  [
    'react-native-maps/android/src/main/java/com/rnmaps/maps/MapMarker.java',
    '        this.calloutView = view;',
    '        this.calloutView = view;\n        this.wrappedCalloutView = null;',
  ],
  // The marker that was pressed last may have left the map since. To tell of it without its view ends the app.
  [
    'react-native-maps/ios/AirGoogleMaps/AIRGoogleMap.mm',
    '    if (airMarker && airMarker.onDeselect) {',
    '    if (!fakeAirMarker) airMarker = nil;\n    if (airMarker && airMarker.onDeselect) {',
  ],
  // As soon as the app has the camera, any page would get it, without a question. Android itself refuses.
  [
    'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    '    @Override\n    public void onPermissionRequest(',
    '    public void onPermissionRequestOfKit(',
  ],
];

/** Mends installed packages, however often it is called. */
function mendPackages(modules) {
  for (const [name, wrong, right] of faults) {
    const file = path.join(modules, name);
    const text = readFileSync(file, 'utf8');
    if (text.includes(right)) continue;
    if (!text.includes(wrong)) throw new Error(`${name} has changed: see scripts/mendPackages.js`);
    // A new file: other clones may share the old one.
    writeFileSync(`${file}.${process.pid}`, text.replace(wrong, right));
    renameSync(`${file}.${process.pid}`, file);
  }
}

// Build servers install without scripts/install.js.
if (require.main === module) mendPackages(path.join(__dirname, '..', 'node_modules'));

module.exports = { mendPackages };
