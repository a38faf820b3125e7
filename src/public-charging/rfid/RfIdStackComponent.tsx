/*
 * Gathers the screens for listing, adding, reading and editing tags in one stack, together with
 * the shared payment screens. The screens reach each other by the names registered here, not by
 * importing one another.
 */
import { ScreenName } from '@/core/ScreenName';
import { SectionHeader } from '@/navigation/headers/SectionHeader';
import { ScreenStack, type StackScreen } from '@/navigation/sections/ScreenStack';
import { addPaymentMethod, paymentSessionMethods } from '@/navigation/sections/sharedScreens';

import { ScanQRScreen } from '../scan-qr/ScanQRScreen';
import { CompleteRfIdTagSetupScreen } from './CompleteRfIdTagSetupScreen';
import { EditRfIdTagScreen } from './EditRfIdTagScreen';
import { ReadRfIdTagScreen } from './ReadRfIdTagScreen';
import { RfIdManualCreateScreen } from './RfIdManualCreateScreen';
import { RfIdScreen } from './RfIdScreen';
import { RfIdSetupInstructionsScreen } from './RfIdSetupInstructionsScreen';

/**
 * The titles are translation keys. That of RfId names the cards, while the screen itself calls
 * `useScreenTitle` with the title for its kind.
 */
const screens: StackScreen[] = [
  { name: ScreenName.RfId, getComponent: () => RfIdScreen, title: 'menu:items:rfidCards' },
  {
    name: ScreenName.RfIdSetupInstructions,
    getComponent: () => RfIdSetupInstructionsScreen,
    title: 'rfids:titles:add',
  },
  { name: ScreenName.ScanQR, getComponent: () => ScanQRScreen, title: 'rfids:titles:scan' },
  {
    name: ScreenName.ReadRfIdTag,
    getComponent: () => ReadRfIdTagScreen,
    title: 'rfids:titles:read',
  },
  {
    name: ScreenName.CompleteRfIdTagSetup,
    getComponent: () => CompleteRfIdTagSetupScreen,
    title: 'rfids:titles:setup',
  },
  {
    name: ScreenName.RfIdManualCreate,
    getComponent: () => RfIdManualCreateScreen,
    title: 'rfids:titles:setup',
  },
  {
    name: ScreenName.EditRfIdTag,
    getComponent: () => EditRfIdTagScreen,
    title: 'rfids:titles:edit',
  },
  addPaymentMethod,
  paymentSessionMethods,
];

/**
 * The arrow returns an element, so SectionHeader is mounted as a component of its own and its
 * hooks do not run inside whoever calls `header`.
 */
export const RfIdStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
