import { LoginScreen } from '../login/LoginScreen';

export const LoginLinkConfirmationScreen = () => <LoginScreen />;
