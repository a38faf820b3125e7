// The gesture engine has to be there before any view.
import '@/platform/motion';
// Browsers fetch what a signed-in driver sees beside the rest.
import '@/navigation/main';

import { AppRegistry, Platform } from 'react-native';

import { errorReporter } from '@/platform/errors';
import { keepSplash } from '@/platform/splash';

import { integrationConfiguration } from '../configuration';
import App from './App';
import { whenRestored } from './data';
import { isWorthReporting } from './isWorthReporting';
import { openShowcase } from './showcase';

void keepSplash();

const { apiKey, codeBundleId = '' } = integrationConfiguration.bugsnag ?? {};
if (apiKey) {
  errorReporter.start({ apiKey, codeBundleId, keep: isWorthReporting });
}

// The native projects start the component of this name (plugins/with-root-component.ts).
AppRegistry.registerComponent('src', () => App);
if (Platform.OS === 'web' && !openShowcase()) {
  void whenRestored.then(() => {
    AppRegistry.runApplication('src', { rootTag: document.getElementById('root') });
  });
}
