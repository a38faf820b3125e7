/*
 * Takes the code out of the route and hands it to the container as `loginLinkCode`.
 */
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { PendingLoginLinkContainer } from './PendingLoginLinkContainer';

export const PendingLoginScreen = ({ route }: AppScreenProps<'PendingLoginLink'>) => (
  <PendingLoginLinkContainer loginLinkCode={route.params.loginCode} />
);
