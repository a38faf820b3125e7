import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { getInitialRouteName } from '@/auth/login/getInitialRouteName';
import { LoginScreen } from '@/auth/login/LoginScreen';
import { useLoginType } from '@/auth/login/useLoginType';
import { SelectOperatorCountryScreen } from '@/auth/select-operator-country/SelectOperatorCountryScreen';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { ScreenName } from '@/core/ScreenName';
import { useTheme } from '@/design_system/theme';

const Stack = createNativeStackNavigator();

/** What a driver sees who is not signed in. */
export const AuthenticationNavigationComponent = () => {
  const { theme } = useTheme();
  const { shouldSetupOperator } = useOperatorSetup();
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const initialRouteName = shouldSetupOperator
    ? ScreenName.SelectOperatorCountry
    : getInitialRouteName(loginType, createdAtLoginLink, lifetimeInMinutes);

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: theme.colorBase },
      }}
    >
      <Stack.Screen
        name={ScreenName.SelectOperatorCountry}
        component={SelectOperatorCountryScreen}
      />
      <Stack.Screen name={ScreenName.Login} component={LoginScreen} />
      <Stack.Screen name={ScreenName.LoginLinkConfirmation} component={LoginScreen} />
      <Stack.Screen name={ScreenName.SsoLogin} component={LoginScreen} />
    </Stack.Navigator>
  );
};
