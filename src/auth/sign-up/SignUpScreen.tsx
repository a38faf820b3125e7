import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { SignUpContainer } from './SignUpContainer';

export const SignUpScreen = ({ route }: AppScreenProps<'SignUp'>) => (
  <SignUpContainer email={route.params.email} />
);
