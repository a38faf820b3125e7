import { LoginContainer } from './LoginContainer';

export const LoginScreen = () => <LoginContainer />;
