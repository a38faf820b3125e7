/*
 * Sets up a small stack that begins with the renewed consent and can show the terms above it with
 * a back button.
 */
import { ReConsentTermsScreen } from '@/auth/terms/ReConsentTermsScreen';
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';

import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { ScreenStack, type StackScreens } from './ScreenStack';

/**
 * The first screen hides its header: nothing lies below it to go back to.
 */
const screens: StackScreens = {
  ReConsentTerms: { getComponent: () => ReConsentTermsScreen, headerShown: false },
  TermsOfService: {
    getComponent: () => TermsOfServiceScreen,
    title: 'accept-terms-of-use:title',
  },
};

/** What signed-in drivers have to decide on before the app opens. */
export const ReConsentTermsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <HeaderWithBackButton {...props} />} />
);
