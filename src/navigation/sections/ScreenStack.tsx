import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';

import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import type { ScreenName } from '@/core/ScreenName';

export type Presentation = 'modal' | 'card';

/** A route of a stack. Its title is the key of a text. */
export type StackScreen = {
  [Name in ScreenName]: {
    name: Name;
    /** Called when the screen is first opened: its code loads then. */
    getComponent: () => ComponentType<AppScreenProps<Name>>;
    title?: string;
    headerShown?: boolean;
    /** A sheet over the screen before, or a page after it. */
    presentation?: Presentation | ((params?: object) => Presentation);
  };
}[ScreenName];

interface ScreenStackProps {
  /** The first one is where the stack begins. */
  screens: StackScreen[];
  header: NativeStackNavigationOptions['header'];
}

const Stack = createNativeStackNavigator<AppParamList>();

export const ScreenStack = ({ screens, header }: ScreenStackProps) => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ header }}>
      {screens.map(({ name, getComponent, title, headerShown, presentation }) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={getComponent as () => ComponentType}
          options={({ route: { params } }) => ({
            title: title && t(title),
            headerShown,
            presentation: typeof presentation === 'function' ? presentation(params) : presentation,
          })}
        />
      ))}
    </Stack.Navigator>
  );
};
