import { LoginLinkConfirmationContainer } from './LoginLinkConfirmationContainer';

export const LoginLinkConfirmationScreen = () => <LoginLinkConfirmationContainer />;
