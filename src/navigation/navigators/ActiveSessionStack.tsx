/*
 * Sets up the stack around a running charge, with the screens for editing a card, paying and
 * verifying the profile that can be reached from it. The charge itself has no stack header; the
 * others get the one with the back button.
 */
import { ActiveSessionScreen } from '@/charging/active-session/ActiveSessionScreen';
import { EditRfIdTagScreen } from '@/public-charging/rfid/EditRfIdTagScreen';

import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { ScreenStack, type StackScreens } from './ScreenStack';
import { AddPaymentMethod, PaymentSessionMethods, ProfileVerify } from './sharedScreens';

const screens: StackScreens = {
  ActiveSession: {
    getComponent: () => ActiveSessionScreen,
    title: 'session:running.charging',
    headerShown: false,
  },
  EditRfIdTag: { getComponent: () => EditRfIdTagScreen, title: 'rfids:titles.edit' },
  AddPaymentMethod,
  PaymentSessionMethods,
  ProfileVerify,
};

export const ActiveSessionStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <HeaderWithBackButton {...props} />} />
);
