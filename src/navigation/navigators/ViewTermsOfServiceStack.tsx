/*
 * Builds a stack of two screens, one for a single document of terms and one titled as the terms in
 * general, both under SectionHeader. ViewTermsOfServiceStack.test.tsx covers when the first leads
 * to the second.
 */
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { ViewTermsOfServiceScreen } from '@/auth/terms/ViewTermsOfServiceScreen';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreens } from './ScreenStack';

const screens: StackScreens = {
  ViewTermsOfService: {
    getComponent: () => ViewTermsOfServiceScreen,
    title: 'accept-terms-of-use:title',
  },
  TermsOfService: { getComponent: () => TermsOfServiceScreen, title: 'terms:title' },
};

export const ViewTermsOfServiceStack = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
