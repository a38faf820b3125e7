/*
 * Shows the summary of a session, with a modal for what is unpaid or stopped, and clears up after
 * a guest when he leaves. The session is read first, then its location, and both go into
 * usePaymentForSession, whose result serves the summary and the modal. On unmount,
 * useGuestFarewell ends the guest's state if he owes nothing, and leads to the map if he was going
 * back.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { selectGuestCharge, SessionEndpoints } from '@/backend/session';
import { usePaymentForSession } from '@/charging/pay-for-session/usePaymentForSession';
import { useLocationDetails } from '@/charging/rules';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useTheme } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { SessionSummary } from './SessionSummary';
import { SessionSummaryErrorModal } from './SessionSummaryErrorModal';
import { useSessionReads } from './useSessionReads';

type ScreenProps = AppScreenProps<'SessionSummary'>;

/** What a charge was, and the way on where it isn't paid. */
export const SessionSummaryScreen = ({ route }: ScreenProps) => (
  // The navigator keeps the screen: each session gets one of its own.
  <Summary key={route.params.sessionId} {...route.params} />
);

const Summary = ({ sessionId, shouldNavigateToMap }: ScreenProps['route']['params']) => {
  const { theme } = useTheme();
  const { session, receiptUrl, isReading, hasFailed, read } = useSessionReads(sessionId);
  const location = useLocationDetails(session?.locationId);
  // The modal gets this whole, while the summary gets the payment only once the decision is ready,
  // and undefined before that.
  const payment = usePaymentForSession(session, location);
  useGuestFarewell();

  return (
    <>
      <ScreenContainerScrollView
        skeletonLoaderType={ScreenName.SessionSummary}
        showLoading={isReading}
        errorComponent={{ show: hasFailed, onErrorRetry: read }}
        refresh={read}
        style={{ gap: theme.spacingS }}
      >
        {session && (
          <SessionSummary
            location={location.locationDetails}
            tariffId={payment.evse?.tariffId}
            payment={payment.decision.isReady ? payment.payment : undefined}
            {...{ session, receiptUrl }}
          />
        )}
      </ScreenContainerScrollView>
      {session && <SessionSummaryErrorModal {...{ session, payment, shouldNavigateToMap }} />}
    </>
  );
};

/** A guest comes for one charge: once it is paid, he leaves with its summary the app as it was. */
function useGuestFarewell() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { navigateToMap } = useNavigate();
  const isAdHoc = useAppSelector(selectIsAdHoc);
  // As long as a guest charge is selected, leaving the summary resets nothing.
  const owes = !!useAppSelector(selectGuestCharge);
  // A ref, since the listener sets it just before the screen goes and leave reads it during the
  // unmount; no render is needed in between.
  const isGoingBack = useRef(false);
  useEffect(
    () =>
      // What leads him elsewhere, such as the next charger's link, removes the screen without asking it.
      navigation.addListener('beforeRemove', () => {
        isGoingBack.current = true;
      }),
    [navigation],
  );

  // An effect event sees isAdHoc and owes as of the latest render. A plain closure in the effect
  // below would keep those of the first one, when the charge may still have been unpaid.
  const leave = useEffectEvent(() => {
    if (!isAdHoc || owes) return;
    // A recipe that returns a value replaces the cached data, so the active session becomes null
    // without a request.
    const noSession = () => ({ session: null });
    dispatch(SessionEndpoints.util.updateQueryData('getActiveSession', undefined, noSession));
    AuthenticationService.resetAdHocState(dispatch);
    if (isGoingBack.current) navigateToMap();
  });
  // The empty list ties the cleanup to the unmount. A new sessionId also unmounts Summary, through
  // its key, but then isGoingBack is still false and the map isn't opened.
  useEffect(() => () => leave(), []);
}
