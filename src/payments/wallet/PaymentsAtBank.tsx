import { useEffect, useEffectEvent } from 'react';

import { isSameId } from '@/backend/isSameId';
import {
  selectBankQuestion,
  selectPaymentsAtBank,
  type PaymentAtBank as Payment,
} from '@/backend/payments';
import {
  endBankPayment,
  isPaid,
  isSettled,
  selectTimeOfLook,
  takeUpPurchase,
  useGetTopUpScaTransactionQuery,
} from '@/backend/wallet';
import { isDeclined } from '@/core/api';
import { useAppState, useOnReturn } from '@/core/app-state/useAppState';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { useTellPayment } from './useTellPayment';

/**
 * Tells the driver, wherever he is, what his bank has decided: see `waitForBank`. And what he has bought, if the
 * phone has ended the app meanwhile.
 */
export const PaymentsAtBank = () => {
  const tellPayment = useTellPayment();
  const takeUp = useEffectEvent(() => void takeUpPurchase(tellPayment));
  useEffect(() => takeUp(), []);

  return useAppSelector(selectPaymentsAtBank).map((payment) => (
    <PaymentAtBank key={payment.transactionId} payment={payment} />
  ));
};

const SHORTEST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 6 * 60_000;

const PaymentAtBank = ({ payment }: { payment: Payment }) => {
  const dispatch = useAppDispatch();
  const { transactionId, since } = payment;
  const { currentAppState } = useAppState();
  const question = useAppSelector(selectBankQuestion);
  const tellPayment = useTellPayment();
  const lookedAt = useAppSelector(selectTimeOfLook(transactionId)) ?? since;
  const {
    currentData: transaction,
    error,
    refetch,
  } = useGetTopUpScaTransactionQuery(transactionId, {
    refetchOnMountOrArgChange: true,
    // Most drivers answer at once: the longer it takes, the less often the backend is asked.
    pollingInterval:
      currentAppState === 'active'
        ? Math.min(Math.max(SHORTEST_WAIT_MS, (lookedAt - since) / 10), LONGEST_WAIT_MS)
        : 0,
  });
  useOnReturn(refetch);

  const end = useEffectEvent(() => {
    if (dispatch(endBankPayment(payment, transaction))) tellPayment(payment, isPaid(transaction));
  });
  // Where it is on show, that screen tells.
  const isOnShow = isSameId(question?.transactionId, transactionId);
  const isDecided = !isOnShow && (isSettled(transaction) || isDeclined(error));
  useEffect(() => {
    if (isDecided) end();
  }, [isDecided]);
  return null;
};
