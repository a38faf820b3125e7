// The gesture engine has to be there before any view.
import '@/platform/motion';
// Browsers fetch it beside what the first screen needs.
import '@/navigation/main';

import { AppRegistry, Platform } from 'react-native';

import operator from '@operator';

import { errorReporter } from '@/platform/errors';
import { loadAppFonts } from '@/platform/fonts';
import { keepSplash } from '@/platform/splash';

import { integrationConfiguration } from '../configuration';
import App, { whenRestored } from './App';
import { isWorthReporting } from './isWorthReporting';
import { openShowcase } from './showcase';

void keepSplash();
loadAppFonts();

const apiKey = operator.native.errorReporterKey;
if (apiKey) {
  errorReporter.start({
    apiKey,
    codeBundleId: integrationConfiguration.bugsnag?.codeBundleId ?? '',
    keep: isWorthReporting,
  });
}

// The native projects start the component of this name (plugins/with-root-component.ts).
AppRegistry.registerComponent('src', () => App);
if (Platform.OS === 'web' && !openShowcase()) {
  void whenRestored.then(() => {
    AppRegistry.runApplication('src', { rootTag: document.getElementById('root') });
  });
}
