import { SsoContainer } from './SsoContainer';

export const SsoLoginScreen = () => <SsoContainer />;
