import { ForgottenPasswordContainer } from './ForgottenPasswordContainer';

export const ForgottenPasswordScreen = () => <ForgottenPasswordContainer />;
