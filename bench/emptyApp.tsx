/*
 * Shows one word through a store, providers, navigation, translation and an animated view with a
 * drawing, and so gives a start time to compare a real app with. The word appears only when the
 * fonts are ready, so their loading is part of that time. The libraries imported without a name
 * are used by nothing here, but their code still has to be loaded and run.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import i18next from 'i18next';
import { initReactI18next, useTranslation } from 'react-i18next';
import { AppRegistry, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Path, Svg } from 'react-native-svg';
import { Provider } from 'react-redux';

import { useAppFonts } from '@/platform/fonts';

import 'axios';
import 'socket.io-client';

void i18next
  .use(initReactI18next)
  .init({ lng: 'en', resources: { en: { app: { word: 'Ready' } } } });

/**
 * Without endpoints it asks no server; its reducer and middleware are still set up and run with
 * the store.
 */
const api = createApi({ baseQuery: fetchBaseQuery(), endpoints: () => ({}) });
const store = configureStore({
  reducer: { api: api.reducer },
  middleware: (defaults) => defaults().concat(api.middleware),
});

const Stack = createNativeStackNavigator();

const Screen = () => {
  const { t } = useTranslation();
  return (
    <Animated.View>
      <Svg width={24} height={24}>
        <Path d="M4 12h16" stroke="black" />
      </Svg>
      <Text>{t('app:word')}</Text>
    </Animated.View>
  );
};

/** What an app costs that is set up with the same libraries and fonts, and shows one word. */
const EmptyApp = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <GestureHandlerRootView>
        {useAppFonts() && (
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Screen" component={Screen} />
            </Stack.Navigator>
          </NavigationContainer>
        )}
      </GestureHandlerRootView>
    </SafeAreaProvider>
  </Provider>
);

// Both calls have to use the same name, and this one has to come first: an app is looked up by the
// name it was registered under.
AppRegistry.registerComponent('src', () => EmptyApp);
AppRegistry.runApplication('src', { rootTag: document.getElementById('root') });
