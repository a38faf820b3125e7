import { LoginScreen } from '../login/LoginScreen';

export const WelcomeBackScreen = () => <LoginScreen />;
