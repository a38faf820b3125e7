import { LoginScreen } from '../login/LoginScreen';

export const SignUpScreen = () => <LoginScreen />;
