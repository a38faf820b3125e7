import { AppRegistry, Platform } from 'react-native';

import { keepSplash } from '@/platform/splash';

import { App } from './App';
import { openShowcase } from './showcase';

void keepSplash();

// The native projects start the component of this name (plugins/with-root-component.ts).
AppRegistry.registerComponent('src', () => App);
if (Platform.OS === 'web' && !openShowcase()) {
  AppRegistry.runApplication('src', { rootTag: document.getElementById('root') });
}
