/*
 * Holds the two screens of the terms that a guest has to accept, and the ways out of them. Going
 * back from the first screen refuses the terms, while going back from a document returns to the
 * screen before it. A waiting link that carries an authentication opens the sign-in instead.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { openSignIn } from '@/auth/login/openSignIn';
import { AdHocTermsScreen } from '@/auth/terms/AdHocTermsScreen';
import { refuseTerms } from '@/auth/terms/refuseTerms';
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { waitingLinks } from '@/core/navigation/waitingLinks';
import { useAppDispatch } from '@/core/store';

import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { useFollowing } from '../links/watchLinks';
import { ScreenStack, type StackScreens } from './ScreenStack';

const screens: StackScreens = {
  AdHocTerms: { getComponent: () => AdHocTermsScreen, title: 'terms:title' },
  TermsOfService: {
    getComponent: () => TermsOfServiceScreen,
    title: 'accept-terms-of-use:title',
  },
};

/** What guests accept before the app opens. */
export const AdHocTermsConsentStackComponent = () => {
  const dispatch = useAppDispatch();
  useFollowing(() => {
    // Who has the link that signs him in is no guest.
    if (waitingLinks.get().authentication) dispatch(openSignIn());
  });
  return <ScreenStack screens={screens} header={(props) => <AdhocTermsHeader {...props} />} />;
};

/** The way back from the first screen leads to the sign-in. */
const AdhocTermsHeader = (props: NativeStackHeaderProps) => {
  const dispatch = useAppDispatch();
  // Only for the screen with nothing beneath it, where props.back is undefined and goBack would
  // have nowhere to go within this stack.
  const returnToSignIn = () => void dispatch(refuseTerms());
  return (
    <HeaderWithBackButton
      {...props}
      onBackPress={props.back ? props.navigation.goBack : returnToSignIn}
    />
  );
};
