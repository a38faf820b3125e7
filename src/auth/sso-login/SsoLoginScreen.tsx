import { LoginScreen } from '../login/LoginScreen';

export const SsoLoginScreen = () => <LoginScreen />;
