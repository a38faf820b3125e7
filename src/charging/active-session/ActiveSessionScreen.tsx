/*
 * Draws the screen of a running charge and holds the state that its pieces share. It reads a
 * narrow slice of the session, uses the location and EVSE ids in it to look up the charge point in
 * the map store, and hands the results down. The pieces that show live figures subscribe to the
 * session themselves. The end and boost requests are held here because two places need the same
 * state: the controls, which start them, and the hook that decides when to leave the screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';

import { getEvseByIdentifier, getLocationDetailsForPin, selectLocations } from '@/backend/map';
import { usePushNotifications } from '@/backend/push-notifications/usePushNotifications';
import { ChargingAnimation } from '@/charging/charging-animation/ChargingAnimation';
import { LocationTitle } from '@/charging/location/LocationTitle';
import { useActiveSession, useBoostSession, useEndSession } from '@/charging/session-control';
import type { RootState } from '@/core/store';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import {
  PaymentTransactionStatusEnum,
  type ChargingSessionSchema,
} from '@/platform/backend-client';
import { SafeAreaView } from '@/platform/safe-area';

import { AllowanceAlert } from './AllowanceAlert';
import { AutochargeAuthorizationModal } from './AutochargeAuthorizationModal';
import { ScaVerificationModal } from './ScaVerificationModal';
import { SessionControls } from './SessionControls';
import { SessionFrame } from './SessionFrame';
import { SessionStatistics } from './SessionStatistics';
import { useLeaveOnceOver } from './useLeaveOnceOver';

/** What seldom changes while a charge runs. The pieces themselves read what moves with each event. */
const selectState = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  status: session?.status,
  evseId: session?.evseId,
  evseStatus: session?.evseStatus,
  locationId: session?.locationId,
  scaPendingTransaction: session?.scaPendingTransaction,
});

/** Follows the driver's charge, and leads to its summary once it is over. */
export const ActiveSessionScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const session = useActiveSession(selectState);
  const { name, description, tariffId, capabilities } = useChargePoint(session);
  const requests = useRequests(session);
  useLeaveOnceOver(session, requests);

  const { requestPermission } = usePushNotifications();
  // An effect may return only a cleanup function, so void drops whatever requestPermission gives
  // back. It runs after the first render, and again only if the function itself changes.
  useEffect(() => void requestPermission(), [requestPermission]);

  const { scaPendingTransaction: payment } = session;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <SessionFrame
        sessionId={session.id}
        locationId={session.locationId}
        controls={<SessionControls tariffId={tariffId} {...requests} />}
      >
        {!!name && <LocationTitle location={{ name, description }} />}
        <ChargingAnimation />
        <SessionStatistics capabilities={capabilities} style={styles.statistics} />
        <AllowanceAlert />
        <Alert
          // The tab keeps its screen: each charge has a notice of its own.
          key={session.id}
          dismissable
          title={t('session:running.notice')}
          style={styles.notice}
        />
      </SessionFrame>
      {payment?.status === PaymentTransactionStatusEnum.Pending && (
        <ScaVerificationModal key={payment.id} scaPendingTransaction={payment} />
      )}
      <AutochargeAuthorizationModal />
    </SafeAreaView>
  );
};

/**
 * Derived from the selector, so a field added or dropped there reaches both hooks below without a
 * second edit.
 */
type SessionState = ReturnType<typeof selectState>;

/** The driver's wishes to end and to boost. What became of a boost says nothing about the next charge. */
function useRequests(session: SessionState) {
  const ending = useEndSession();
  const boosting = useBoostSession(session);
  // Clears the outcome of both requests at once, whereas a change of session clears only that of
  // the boost, in the effect below.
  const reset = () => {
    ending.resetEndSessionState();
    boosting.resetUpdateSession();
  };
  // The effect event calls the latest reset function without being a dependency. If the function
  // were listed as one, a new identity between renders would run the cleanup and wipe the boost
  // state in the middle of a charge.
  const forget = useEffectEvent(boosting.resetUpdateSession);
  // The effect does nothing when it starts; its work is the cleanup, which runs when the id
  // changes and when the screen unmounts. Going from session 7 to session 8, it runs once, so a
  // failed boost of 7 isn't shown under 8.
  useEffect(() => () => forget(), [session.id]);
  return { ending, boosting, reset };
}

/** Where the charge runs. It stays the same object until one of these changes. */
const useChargePoint = ({ locationId, evseId }: SessionState) =>
  useSelector((state: RootState) => {
    // Either lookup may find nothing, as before the session is known, so the fields below are read
    // with optional chaining.
    const location = getLocationDetailsForPin(locationId, selectLocations(state));
    const evse = getEvseByIdentifier(evseId, location?.zones);
    // This builds a new object on each run of the selector. The shallowEqual below compares the
    // four fields one by one, and without it each change in the store would render the whole
    // screen again.
    return {
      name: location?.name ?? '',
      description: location?.description ?? '',
      tariffId: evse?.tariffId,
      capabilities: evse?.capabilities,
    };
  }, shallowEqual);

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: theme.colorBase },
    statistics: {
      marginBottom: theme.spacingM,
      backgroundColor: theme.colorBase,
      borderRadius: 0,
    },
    notice: { marginBottom: theme.spacingS },
  }),
);
