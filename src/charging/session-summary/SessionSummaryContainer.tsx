/*
 * Reads a session by its id and puts its summary into a scroll view with a skeleton, an error
 * state and a retry. Each step feeds the next: the session gives the location, the location's
 * zones give the evse, and the evse gives the operator for the payment and the tariff for the
 * summary. Until the session is there, neither the summary nor the modal is rendered.
 */
import { getEvseByIdentifier } from '@/backend/map';
import { usePaymentForSession } from '@/charging/pay-for-session';
import { useLocationDetails } from '@/charging/rules';
import { ScreenName } from '@/core/ScreenName';
import { useTheme } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared';

import { SessionSummary } from './SessionSummary';
import { SessionSummaryErrorModal } from './SessionSummaryErrorModal';
import { useGuestFarewell } from './useGuestFarewell';
import { useSessionReads } from './useSessionReads';

interface SessionSummaryContainerProps {
  sessionId: Identifier;
  /** The charge has only just ended. */
  shouldNavigateToMap?: boolean;
}

/** What a charge was, and the way on where it isn't paid. */
export const SessionSummaryContainer = ({
  sessionId,
  shouldNavigateToMap,
}: SessionSummaryContainerProps) => {
  const { theme } = useTheme();
  // The one function read serves both the retry after a failure and the focus of the screen.
  const { session, receiptUrl, isReading, hasFailed, read } = useSessionReads(sessionId);
  // The id is undefined until the session has been read, and the hooks below run with undefined
  // values as well.
  const { locationDetails } = useLocationDetails(session?.locationId);
  const evse = getEvseByIdentifier(session?.evseId, locationDetails?.zones);
  const payment = usePaymentForSession(evse?.operatorId);
  useGuestFarewell();

  return (
    <>
      <ScreenContainerScrollView
        skeletonLoaderType={ScreenName.SessionSummary}
        showLoading={isReading}
        errorComponent={{ show: hasFailed, onErrorRetry: read }}
        onFocus={read}
        style={{ gap: theme.spacingS }}
      >
        {session && (
          <SessionSummary
            location={locationDetails}
            tariffId={evse?.tariffId}
            {...{ session, payment, receiptUrl }}
          />
        )}
      </ScreenContainerScrollView>
      {session && (
        <SessionSummaryErrorModal
          sessionPaymentId={payment.paymentId}
          {...{ session, evse, shouldNavigateToMap }}
        />
      )}
    </>
  );
};
