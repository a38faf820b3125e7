import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { PaymentProcessorService, selectBankQuestion, setBankQuestion } from '@/backend/payments';
import {
  askBankQuestion,
  isSettled,
  leaveBankQuestion,
  readTransaction,
  useGetTopUpScaTransactionQuery,
} from '@/backend/wallet';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { PaymentTransactionStatusEnum, type Identifier } from '@/platform/backend-client';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { useTellTopUpOutcome } from './useTellTopUpOutcome';

const POLLING_INTERVAL_MS = 2000;

/** Takes the driver through the question of his bank, also when he comes back to it or by a message. */
export function useTopUpScaModalActions() {
  const dispatch = useAppDispatch();
  const { isFocused } = useAppNavigation();
  const isOnShow = useIsFocused();
  const { params } = useRoute<AppScreenProps<'TopUpBalance'>['route']>();
  const { currentPaymentProcessor } = usePaymentMethods();
  const question = useAppSelector(selectBankQuestion);
  const tellOutcome = useTellTopUpOutcome();
  const { awaited, wishFor } = useWish<Identifier>();
  const [stage, setStage] = useState<'idle' | 'starting' | 'failed' | 'waiting'>('idle');

  const isAtBank = question?.step === 'at the bank';
  const isLookingUp = isAtBank && awaited !== undefined;
  const isWaitingForScaResult = isAtBank && !isLookingUp && stage !== 'starting';
  const { currentData: scaTransaction } = useGetTopUpScaTransactionQuery(
    question?.transactionId ?? skipToken,
    { pollingInterval: isOnShow && isWaitingForScaResult ? POLLING_INTERVAL_MS : 0 },
  );

  const tell = useEffectEvent(() => tellOutcome(scaTransaction!));
  const isDecided = isOnShow && isWaitingForScaResult && isSettled(scaTransaction);
  useEffect(() => {
    if (isDecided) tell();
  }, [isDecided]);

  const lookUp = useEffectEvent(() => {
    const id = isAtBank ? question.transactionId : params?.scaTransactionId;
    if (id === undefined) return;
    void wishFor(id, async (signal) => {
      const transaction = await dispatch(readTransaction(id)).catch(() => undefined);
      if (signal.aborted) return;
      if (isAtBank && isSettled(transaction)) tellOutcome(transaction!, true);
      else if (isAtBank) setStage('waiting');
      else if (transaction?.status === PaymentTransactionStatusEnum.Pending) {
        await dispatch(askBankQuestion({ transactionId: id }, signal));
      }
    });
  });
  useEffect(() => {
    if (isOnShow) lookUp();
  }, [isOnShow, params]);

  useFocusEffect(
    useCallback(
      () => () => {
        setStage('idle');
        void dispatch(leaveBankQuestion());
      },
      [dispatch],
    ),
  );

  const handlePayNow = async () => {
    if (!question) return;
    setStage('starting');
    dispatch(setBankQuestion({ ...question, step: 'at the bank' }));
    try {
      const { scaMeta } = scaTransaction ?? {};
      if (!currentPaymentProcessor || !scaMeta) throw new Error('Nobody can ask for the proof');
      await PaymentProcessorService.completePayment(currentPaymentProcessor, scaMeta);
      setStage('waiting');
    } catch {
      setStage('failed');
      dispatch(setBankQuestion({ ...question, step: 'asked' }));
      if (!isFocused()) void dispatch(leaveBankQuestion());
    }
  };

  const handleCancel = async () => {
    await dispatch(leaveBankQuestion());
    setStage('idle');
  };

  return {
    isLookingUp,
    isModalVisible: !!question && (!isAtBank || stage !== 'idle'),
    isWaitingForScaResult,
    isCancelLoading: question?.step === 'called off',
    stage,
    scaTransaction,
    handlePayNow,
    handleCancel,
  };
}
