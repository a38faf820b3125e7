import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';

import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import type { ScreenName } from '@/core/ScreenName';

import { screenLayout } from './screenLayout';

type Presentation = 'modal' | 'card';

interface Screen<Name extends ScreenName> {
  /** Called when the screen is first opened: its code loads then. */
  getComponent: () => ComponentType<AppScreenProps<Name>>;
  /** Off for a screen that is left through its own buttons only. */
  gestureEnabled?: boolean;
  /** A sheet over the screen before, or a page after it. */
  presentation?: Presentation | ((params?: object) => Presentation);
}

/** The key of a text, or what gives the whole text. */
type Title = string | (() => string);

export type StackScreen<Name extends ScreenName> = Screen<Name> &
  ({ title: Title; headerShown?: boolean } | { title?: undefined; headerShown: false });

/** The screens of a stack by their routes. It begins with the first. */
export type StackScreens = { [Name in ScreenName]?: StackScreen<Name> };

interface ScreenStackProps {
  screens: StackScreens;
  header: NativeStackNavigationOptions['header'];
  /** Called with each screen that comes to the top. */
  onShow?: (screen: ScreenName) => void;
}

const Stack = createNativeStackNavigator<AppParamList>();

export const ScreenStack = ({ screens, header, onShow }: ScreenStackProps) => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ header }}
      screenListeners={({ route }) => ({ focus: () => onShow?.(route.name) })}
    >
      {Object.entries(screens).map(([name, { getComponent, title, presentation, ...options }]) => (
        <Stack.Screen
          key={name}
          name={name as ScreenName}
          getComponent={getComponent as () => ComponentType}
          options={({ route: { params } }) => ({
            ...options,
            title: typeof title === 'function' ? title() : title && t(title),
            presentation: typeof presentation === 'function' ? presentation(params) : presentation,
          })}
        />
      ))}
    </Stack.Navigator>
  );
};

/** As the screen that opens it wants. */
export const presentedAs =
  (otherwise: Presentation) =>
  (params?: { presentationMode?: Presentation }): Presentation =>
    params?.presentationMode ?? otherwise;
