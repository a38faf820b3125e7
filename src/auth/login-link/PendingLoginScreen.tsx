import { LoginScreen } from '../login/LoginScreen';

export const PendingLoginScreen = () => <LoginScreen />;
