import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { WelcomeBackContainer } from './WelcomeBackContainer';

export const WelcomeBackScreen = ({ route }: AppScreenProps<'WelcomeBack'>) => (
  <WelcomeBackContainer email={route.params.email} />
);
