import { useEffect, useEffectEvent } from 'react';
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
import { StartAlerts } from '@/charging/session-buttons/StartAlerts';
import { useFollowSession } from '@/charging/session-buttons/useFollowSession';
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
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import { useAdHocLogin } from './useAdHocLogin';
import { useAdHocStart } from './useAdHocStart';

/** Charges without an account: leads a guest through his steps, or starts at once with the card of before. */
export const StartAdHocSessionButton = ({ evse }: { evse: EVSESchema }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const { isFocused } = useScreenFocusEffect({});
  const { paymentMethods, isLoading: isLoadingCards } = usePaymentMethods();
  const {
    activeSession,
    hasRunningSession,
    carsOnCable,
    isLoadingStart,
    startFailure,
    forgetStart,
  } = useChargingSession(evse.id);
  const error = useStartSessionErrors(startFailure);
  const { loginAsAdHoc, isAdHocLoading, hasAdHocLoginFailed } = useAdHocLogin();
  const { startAsAdHoc } = useAdHocStart(evse.id);
  const openSummary = useOpenSummary();
  const { isUnpaid, sessionId } = useAppSelector(selectGuestCharge) ?? {};
  const refusedCardId = useAppSelector(selectRefusedCardId);

  const { status } = activeSession;
  const isWaitingForCar = !!status && !hasRunningSession && !hasSessionEnded(status);
  const isStarting = isLoadingStart || isWaitingForCar;
  const isAvailable = isEVSEAvailable(evse);
  const isOccupied = isOccupiedByDriver(evse, activeSession);
  useFollowSession({
    car: carsOnCable[evse.identifier],
    isFocused,
    isRunningHere: hasRunningSession,
  });

  // What was refused belongs to the visit.
  const forgetRefusal = useEffectEvent(() => {
    if (!isLoadingStart) forgetStart();
  });
  useEffect(() => forgetRefusal(), []);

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
        {...{ evse, status, error, isAvailable, isOccupied, isStarting }}
        ownCar={isOccupied ? undefined : findOwnCar(evse, carsOnCable)}
      />
      {hasAdHocLoginFailed && (
        <SessionAlert message={t('session:start.ad-hoc-charging-open-wizard-error')} />
      )}
      <Button
        leftIcon={circleQuestion}
        disabled={hasRunningSession || !isAvailable}
        isLoading={isAdHocLoading || isLoadingCards || isStarting}
        loadingText={t('session:start.button-loading')}
        onPress={press}
      >
        {t('session:start.ad-hoc-charging')}
      </Button>
      <Alert
        title={t('session:start.ad-hoc-charging-explanation')}
        style={{ marginTop: theme.spacingS }}
      />
    </View>
  );
};
