import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { AddInvoiceDetailsButton } from '@/auth/invoice/AddInvoiceDetailsButton';
import { useInvoiceDetails } from '@/auth/invoice/useInvoiceDetails';
import { whenKept } from '@/backend/reservation';
import { findOwnCar } from '@/backend/session';
import { useReservation } from '@/charging/reservation/useReservation';
import { isEVSEAvailable, SessionAlert } from '@/charging/rules';
import { isOccupiedByDriver } from '@/charging/rules/evseRules';
import {
  useChargingSession,
  useStartSessionErrors,
  type SessionError,
} from '@/charging/session-control';
import { CompleteProfileButton } from '@/payments/payment-methods/CompleteProfileButton';
import { EVSEStatusEnum } from '@/platform/backend-client';
import { useReadOnFocus } from '@/shared/screen-container/useReadOnFocus';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import { AddTopUpButton, UnpaidSessionButton } from './RemedyButtons';
import { StartOptions, type StartOptionsProps } from './StartOptions';
import { useFollowSession } from './useFollowSession';
import { useOtherCharge } from './useOtherCharge';
import { useStartCheck } from './useStartCheck';

type ChargingSessionButtonsContainerProps = Pick<
  StartOptionsProps,
  'evse' | 'tariff' | 'payment' | 'optimizedOffPeakData' | 'isOptimizedChargingAvailable'
>;

/** What the driver can do here: start, or else what keeps him from it and the one way to mend that. */
export const ChargingSessionButtonsContainer = ({
  evse,
  payment,
  ...rest
}: ChargingSessionButtonsContainerProps) => {
  const { t } = useTranslation();
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const reservation = useReservation();
  const session = useChargingSession(evse.id);
  const { activeSession, hasRunningSession, carsOnCable, isLoadingStart, startFailure } = session;
  const { activeReservation } = reservation;
  const heldId = whenKept(evse, activeReservation) === 'now' ? activeReservation?.id : undefined;
  const isAvailable = isEVSEAvailable(evse, heldId);

  // What was refused belongs to the visit.
  const forgetRefusals = () => {
    if (startFailure) session.forgetStart();
    if (reservation.hasReserveFailed) reservation.resetReserveEvse();
  };
  const { isFocused } = useScreenFocusEffect({ onFocus: forgetRefusals, onBlur: forgetRefusals });
  useReadOnFocus(reservation.refetchRestriction);
  const ownCar = findOwnCar(evse, carsOnCable);
  const car = carsOnCable[evse.identifier];
  const other = useOtherCharge(car, activeSession.id, isFocused && !isLoadingStart);
  const isShownHere = isOccupiedByDriver(evse, activeSession);
  const isOccupied = (isShownHere && !hasRunningSession) || other.isAwaited;
  // One that runs opens its own screen: until then nothing else is on offer here.
  const isOpening =
    (isShownHere && hasRunningSession) ||
    // The charge point can tell of the end before the backend does.
    (other.isRunning && evse.status !== EVSEStatusEnum.Finishing);
  const isStarting = isLoadingStart || isOccupied || isOpening;
  const check = useStartCheck({
    evseId: evse.id,
    paymentMethodId: payment.paymentId,
    isAvailable,
    isFocused,
    isStarting,
    isAwaited: isOccupied,
    session,
  });
  useFollowSession({
    car,
    isFocused,
    isRunningHere: isShownHere && hasRunningSession,
  });
  const error = useStartSessionErrors(check.refusal ?? startFailure);

  if (hasMissingInvoiceDetails) {
    return (
      <>
        <SessionAlert message={t('verify:cannot-start-charging.invoice-details-missing')} />
        <AddInvoiceDetailsButton />
      </>
    );
  }
  const remedy = error && getRemedy(error);
  if (remedy) {
    return (
      <>
        <SessionAlert message={error.errorMessage} />
        {remedy}
      </>
    );
  }
  return (
    <StartOptions
      {...rest}
      {...{ evse, payment, check, error, reservation, isAvailable, isOccupied, isStarting }}
      start={session.start}
      status={activeSession.status}
      isOpening={isOpening}
      ownCar={isShownHere ? undefined : ownCar}
    />
  );
};

function getRemedy(error: SessionError): ReactNode {
  if (error.shouldShowTopUpButton) return <AddTopUpButton />;
  if (error.shouldShowUnpaidSessionButton) {
    return <UnpaidSessionButton sessionId={error.sessionId} />;
  }
  return error.shouldVerifyProfile && <CompleteProfileButton />;
}
