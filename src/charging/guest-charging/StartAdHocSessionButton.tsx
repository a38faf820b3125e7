import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import {
  findOwnCar,
  hasSessionEnded,
  isStartRefused,
  selectGuestCharge,
  selectRefusedCardId,
} from '@/backend/session';
import { isEVSEAvailable, SessionAlert } from '@/charging/rules';
import { isOccupiedByDriver } from '@/charging/rules/evseRules';
import { findSituation } from '@/charging/session-buttons/situation';
import { StartAlerts } from '@/charging/session-buttons/StartAlerts';
import { ReadAgain } from '@/charging/session-buttons/StartOptions';
import { useFollowSession } from '@/charging/session-buttons/useFollowSession';
import { useStartReads } from '@/charging/session-buttons/useStartReads';
import { useVisit } from '@/charging/session-buttons/useVisit';
import { useChargingSession, useStartSessionErrors } from '@/charging/session-control';
import { useOpenSummary } from '@/charging/session-summary/useOpenSummary';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { Alert, Button } from '@/design_system/components';
import { circleQuestion } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import type { EVSESchema } from '@/platform/backend-client';

import { useAdHocLogin } from './useAdHocLogin';
import { useAdHocStart } from './useAdHocStart';

/** Charges without an account: leads a guest through his steps, or starts at once with the card of before. */
export const StartAdHocSessionButton = ({ evse }: { evse: EVSESchema }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const { paymentMethods } = usePaymentMethods();
  const session = useChargingSession(evse.id);
  const { activeSession, hasRunningSession, carsOnCable, startFailure, forgetStart } = session;
  const error = useStartSessionErrors(startFailure);
  const { loginAsAdHoc, isAdHocLoading, hasAdHocLoginFailed } = useAdHocLogin();
  const { startAsAdHoc } = useAdHocStart(evse.id);
  const openSummary = useOpenSummary();
  const { isUnpaid, sessionId } = useAppSelector(selectGuestCharge) ?? {};
  const refusedCardId = useAppSelector(selectRefusedCardId);

  const { start: reads } = useStartReads(evse);
  const isFocused = useVisit(() => {
    if (startFailure) forgetStart();
  });
  useFollowSession({
    car: carsOnCable[evse.identifier],
    isFocused,
    isRunningHere: hasRunningSession,
  });

  const { status } = activeSession;
  const isWaitingForCar = !!status && !hasRunningSession && !hasSessionEnded(status);
  const isAvailable = isEVSEAvailable(evse);
  const isOccupied = isOccupiedByDriver(evse, activeSession);
  const situation =
    findSituation({
      charging: hasRunningSession,
      'waiting for car': isOccupied,
      // He has one charge at a time, wherever that is.
      starting: session.startUnderWay || isWaitingForCar,
      closed: !isAvailable,
      unread: !isUnpaid && reads.isError,
      reading: !isUnpaid && reads.isLoading,
      asking: isAdHocLoading,
    }) ?? 'ready';

  const press = () => {
    // He pays for the last charge before the next.
    if (isUnpaid && sessionId) return openSummary(sessionId);
    const card = paymentMethods?.at(-1);
    if (card && !isStartRefused(startFailure) && card.id !== refusedCardId) {
      return startAsAdHoc([card]);
    }
    forgetStart();
    void loginAsAdHoc(() => navigate(ScreenName.AdHocChargingSteps, { evseId: evse.id }));
  };

  return (
    <View>
      <StartAlerts
        {...{ evse, situation, status, error, isAvailable }}
        ownCar={isOccupied ? undefined : findOwnCar(evse, carsOnCable)}
      />
      {hasAdHocLoginFailed && (
        <SessionAlert message={t('session:start.ad-hoc-charging-open-wizard-error')} />
      )}
      {situation === 'unread' ? (
        <ReadAgain onPress={reads.refetch} />
      ) : (
        <Button
          leftIcon={circleQuestion}
          disabled={situation === 'closed' || situation === 'reading'}
          isLoading={situation !== 'closed' && situation !== 'ready'}
          loadingText={situation === 'reading' ? undefined : t('session:start.button-loading')}
          onPress={press}
        >
          {t('session:start.ad-hoc-charging')}
        </Button>
      )}
      <Alert
        title={t('session:start.ad-hoc-charging-explanation')}
        style={{ marginTop: theme.spacingS }}
      />
    </View>
  );
};
