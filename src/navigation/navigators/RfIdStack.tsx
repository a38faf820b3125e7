/*
 * Stacks the screens for adding, reading and editing RFID cards, starting with the list, together
 * with the payment screens used there. The header is chosen by route name: two steps get a plain
 * title header, the others the section header.
 */
import { ScreenName } from '@/core/ScreenName';
import { CompleteRfIdTagSetupScreen } from '@/public-charging/rfid/CompleteRfIdTagSetupScreen';
import { EditRfIdTagScreen } from '@/public-charging/rfid/EditRfIdTagScreen';
import { ReadRfIdTagScreen } from '@/public-charging/rfid/ReadRfIdTagScreen';
import { RfIdManualCreateScreen } from '@/public-charging/rfid/RfIdManualCreateScreen';
import { RfIdScreen } from '@/public-charging/rfid/RfIdScreen';
import { RfIdSetupInstructionsScreen } from '@/public-charging/rfid/RfIdSetupInstructionsScreen';
import { ScanQRScreen } from '@/public-charging/scan-qr/ScanQRScreen';

import { HeaderTitleBack } from '../headers/HeaderTitleBack';
import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreens } from './ScreenStack';
import { AddPaymentMethod, PaymentSessionMethods, ProfileVerify } from './sharedScreens';

/**
 * ScanQR is also a home tab. Navigating to that name from a screen in here stays in this stack,
 * under the title given here.
 */
const screens: StackScreens = {
  RfId: { getComponent: () => RfIdScreen, title: 'menu:items.rfidCards' },
  RfIdSetupInstructions: {
    getComponent: () => RfIdSetupInstructionsScreen,
    title: 'rfids:titles.add',
  },
  ScanQR: { getComponent: () => ScanQRScreen, title: 'rfids:titles.scan' },
  ReadRfIdTag: { getComponent: () => ReadRfIdTagScreen, title: 'rfids:titles.read' },
  CompleteRfIdTagSetup: {
    // Belongs with this route's entry in screensWithoutBack. The header gets no back action there,
    // and without this line a swipe could still leave the step.
    getComponent: () => CompleteRfIdTagSetupScreen,
    title: 'rfids:titles.setup',
    gestureEnabled: false,
  },
  RfIdManualCreate: { getComponent: () => RfIdManualCreateScreen, title: 'rfids:titles.setup' },
  EditRfIdTag: { getComponent: () => EditRfIdTagScreen, title: 'rfids:titles.edit' },
  AddPaymentMethod,
  PaymentSessionMethods,
  ProfileVerify,
};

/** Left through their own buttons: there is something to cancel. */
const screensWithoutBack: ScreenName[] = [ScreenName.ReadRfIdTag, ScreenName.CompleteRfIdTagSetup];

/**
 * The cast only satisfies includes, which compares names: ReadRfIdTag is found and gets the title
 * header, RfId is not and gets the section header.
 */
export const RfIdStackComponent = () => (
  <ScreenStack
    screens={screens}
    header={(props) =>
      screensWithoutBack.includes(props.route.name as ScreenName) ? (
        <HeaderTitleBack {...props} />
      ) : (
        <SectionHeader {...props} />
      )
    }
  />
);
