import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { requiresSCA, setPaymentSessionMethod } from '@/backend/payments';
import { getPaymentHeading } from '@/charging/pay-for-session/getTextForPayment';
import { PayForSession } from '@/charging/pay-for-session/PayForSession';
import type { SessionPayment } from '@/charging/pay-for-session/usePaymentForSession';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Modal } from '@/design_system/components';
import { useDefaultPaymentMethod } from '@/payments/payment-methods/usePaymentMethods';
import {
  PaymentStatusEnum,
  StopReasonEnum,
  type ChargingSessionSchema,
} from '@/platform/backend-client';

import { ChargingStoppedView } from './ChargingStoppedView';

interface SessionSummaryErrorModalProps {
  session: ChargingSessionSchema;
  /** The charge has only just ended. */
  shouldNavigateToMap?: boolean;
  /** What pays when the driver tries again. */
  payment: SessionPayment;
}

/** What the driver must see to before he charges again. */
export const SessionSummaryErrorModal = ({
  session,
  shouldNavigateToMap,
  payment,
}: SessionSummaryErrorModalProps) => {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { navigate, goBack } = useAppNavigation();
  const { paymentStatus, stopReason } = session;

  const isUnpaid =
    paymentStatus === PaymentStatusEnum.PartiallyPaid || paymentStatus === PaymentStatusEnum.Failed;
  const isBalanceExceeded =
    !!shouldNavigateToMap &&
    paymentStatus === PaymentStatusEnum.Paid &&
    stopReason === StopReasonEnum.BalanceExceeded;
  useDefaultChoice(isBalanceExceeded);

  const close = () => {
    if (!shouldNavigateToMap) return goBack();
    navigate(ScreenName.ChargingHistoryStack, {
      initial: false,
      // The list may lie below: a second one would lead back to this sheet.
      pop: true,
      screen: ScreenName.ChargingHistory,
      params: { shouldNavigateToMap },
    });
  };
  // A guest has no list to go to, and pays before he leaves.
  const onClose = isAdHoc ? undefined : close;

  const headline = isUnpaid
    ? getPaymentHeading({
        t,
        stopReason,
        allowPaymentMethod: !payment.payment.isBalanceOnly,
        isScaRequired: requiresSCA(session.scaPendingTransaction),
      })
    : t('session:summary.charging-stopped');
  return (
    <Modal
      type="danger"
      isVisible={isFocused && (isUnpaid || isBalanceExceeded)}
      aria-label={headline}
      onClose={onClose}
      onBackdropPress={onClose}
    >
      {isUnpaid ? (
        <PayForSession sessionId={session.id} payment={payment} {...session} />
      ) : (
        <ChargingStoppedView locationId={session.locationId} place={payment.place} />
      )}
    </Modal>
  );
};

/** With the balance used up, the default method pays next, unless the driver then chooses another. */
function useDefaultChoice(isBalanceExceeded: boolean) {
  const dispatch = useAppDispatch();
  const defaultId = useDefaultPaymentMethod()?.id;
  const isSet = useRef(false);

  useEffect(() => {
    if (!isBalanceExceeded || !defaultId || isSet.current) return;
    isSet.current = true;
    dispatch(setPaymentSessionMethod({ paymentId: defaultId }));
  }, [isBalanceExceeded, defaultId, dispatch]);
}
