import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import {
  askBankQuestion,
  forgetPurchase,
  isPending,
  readTransaction,
  sumUp,
  TopUpCacheKeys,
  useCreateAutoTopUpMutation,
  useCreateTopUpPurchaseMutation,
} from '@/backend/wallet';
import { isOutcomeUnknown, isSignedOutBy, onceKnown } from '@/core/api';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import {
  type Identifier,
  type PaymentTransactionSchema,
  type RequestError,
  type TopUpPackageSchema,
} from '@/platform/backend-client';

import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import { useDescribeTopUp } from './useDescribeTopUp';
import { useTellPayment } from './useTellPayment';

type Words = ReturnType<ReturnType<typeof useDescribeTopUp>>;

interface Steps {
  /** The driver has his answer, or his bank has a question. */
  onAnswered: () => void;
  /** He has what he wanted, and still looks at the screen where he asked for it. */
  onDone: () => void;
}

/** Buys a package, or lets the bank ask the driver about it. He hears how it went, wherever he is. */
export function useTopUpPurchase({ onAnswered, onDone }: Steps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast, showInfoToast } = useToast();
  const describe = useDescribeTopUp();
  const tellPayment = useTellPayment();
  const { awaited, wishFor } = useWish<Identifier>();
  const [create, { isLoading }] = useCreateTopUpPurchaseMutation({
    fixedCacheKey: TopUpCacheKeys.TopUpPurchase,
  });
  const [createAutoTopUp] = useCreateAutoTopUpMutation();

  // A sheet that was opened meanwhile has shown that purchase: the next press there mustn't be another.
  const endSheet = useEffectEvent(() => {
    if (awaited === undefined) onAnswered();
  });
  useEffect(() => (isLoading ? () => endSheet() : undefined), [isLoading]);

  const isBuying = isLoading || awaited !== undefined;
  // A question that a link has taken him away from mustn't lie there when he comes back for something else.
  useScreenFocusEffect({ onBlur: () => isBuying || onAnswered() });

  const finish = (error: unknown, words: Words, signal: AbortSignal) => {
    onAnswered();
    // Who was signed out is told that, and no more.
    if (isSignedOutBy(error)) return;
    if (isOutcomeUnknown(error)) {
      // Before he asks again, he sees on the screen behind what he has.
      showInfoToast(t('payment-transaction-sca:waiting-for-3ds-result'));
    } else if (error) {
      return tellPayment(words, false);
    }
    if (!signal.aborted) onDone();
  };

  const purchase = (
    wanted: TopUpPackageSchema,
    paymentMethodId: number,
    { enableAutoTopUp, isMeant }: { enableAutoTopUp: boolean; isMeant?: boolean },
  ) =>
    wishFor(wanted.id, async (signal) => {
      const topUpId = wanted.id;
      const words = describe(sumUp(wanted), wanted.currency);
      const { data, error } = await create({
        topUpId,
        payload: { paymentMethodId, enableAutoTopUp },
        words,
        isMeant,
      });
      const transactionId = (error as RequestError | undefined)?.response?.data.transactionId as
        Identifier | undefined;
      if (!transactionId) {
        void onceKnown(error, (isPaid) => {
          forgetPurchase();
          tellPayment(words, isPaid);
        });
        if (!error) tellPayment(words, true);
        // He may have bought it by hand before.
        if (data?.isFound && enableAutoTopUp && (await createAutoTopUp(topUpId)).error) {
          showErrorToast(t('generic-errors:message'));
        }
        return finish(error, words, signal);
      }

      let transaction: PaymentTransactionSchema;
      try {
        transaction = await dispatch(readTransaction(transactionId));
      } catch {
        // The sheet stays for another try.
        return tellPayment(words, false);
      }
      onAnswered();
      const payment = { transactionId, topUpId, isAutomatic: enableAutoTopUp, ...words };
      const question = { ...payment, wasOpen: isPending(transaction), step: 'asked' } as const;
      const isAsked = await dispatch(askBankQuestion(question, signal));
      if (!isAsked) tellPayment(words, false);
    });

  return {
    buy: (wanted: TopUpPackageSchema, paymentMethodId: number, isMeant?: boolean) =>
      purchase(wanted, paymentMethodId, { enableAutoTopUp: false, isMeant }),

    /** Has a low balance buy the package from now on. One that is low already buys it at once. */
    automate: (
      wanted: TopUpPackageSchema,
      paymentMethodId: number,
      isDue: boolean,
      isMeant?: boolean,
    ) =>
      isDue
        ? purchase(wanted, paymentMethodId, { enableAutoTopUp: true, isMeant })
        : wishFor(wanted.id, async (signal) => {
            const { error } = await createAutoTopUp(wanted.id);
            if (isOutcomeUnknown(error)) {
              // Nothing is paid yet, and the screen shows what holds as soon as somebody can tell.
              onAnswered();
              return showErrorToast(t('common:generic-error.message'));
            }
            finish(error, describe(sumUp(wanted), wanted.currency), signal);
          }),

    /** Something is bought, also from another screen that the driver has left since. */
    isBuying,
  };
}
