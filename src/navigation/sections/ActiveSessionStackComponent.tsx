/*
 * Builds the stack around a running charge. ScreenStack takes the array in order, so it begins
 * with ActiveSession, which hides the shared header. The RFID and payment screens open over it
 * under HeaderWithBackButton, and the two payment entries are used unchanged from sharedScreens.
 */
import { ActiveSessionScreen } from '@/charging/active-session/ActiveSessionScreen';
import { ScreenName } from '@/core/ScreenName';
import { EditRfIdTagScreen } from '@/public-charging/rfid/EditRfIdTagScreen';

import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { ScreenStack, type StackScreen } from './ScreenStack';
import { addPaymentMethod, paymentSessionMethods } from './sharedScreens';

const screens: StackScreen[] = [
  {
    name: ScreenName.ActiveSession,
    getComponent: () => ActiveSessionScreen,
    title: 'session:running.charging',
    headerShown: false,
  },
  {
    name: ScreenName.EditRfIdTag,
    getComponent: () => EditRfIdTagScreen,
    title: 'rfids:titles:edit',
  },
  addPaymentMethod,
  paymentSessionMethods,
];

export const ActiveSessionStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <HeaderWithBackButton {...props} />} />
);
