/*
 * Builds a stack for reading terms, which starts with ViewTermsOfService because that entry comes
 * first. TermsOfService can open over it. ScreenStack draws both under SectionHeader.
 */
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { ViewTermsOfServiceScreen } from '@/auth/terms/ViewTermsOfServiceScreen';
import { ScreenName } from '@/core/ScreenName';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreen } from './ScreenStack';

const screens: StackScreen[] = [
  {
    name: ScreenName.ViewTermsOfService,
    getComponent: () => ViewTermsOfServiceScreen,
    title: 'accept-terms-of-use:title',
  },
  {
    name: ScreenName.TermsOfService,
    getComponent: () => TermsOfServiceScreen,
    title: 'terms:title',
  },
];

export const ViewTermsOfServiceStack = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
