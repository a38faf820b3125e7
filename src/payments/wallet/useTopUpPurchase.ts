import { useTranslation } from 'react-i18next';

import {
  askBankQuestion,
  readTransaction,
  sumUp,
  TopUpCacheKeys,
  useCreateAutoTopUpMutation,
  useCreateTopUpPurchaseMutation,
} from '@/backend/wallet';
import { isOutcomeUnknown, onceFulfilled } from '@/core/api';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import type {
  Identifier,
  RequestError,
  TopUpPackageSchema,
  TopUpPurchaseRequestSchema,
} from '@/platform/backend-client';

import { useTellTopUp } from './useSuccessfulTopUpAlert';

interface Steps {
  /** The driver has his answer, or his bank has a question. */
  onAnswered: () => void;
  onDone: () => void;
}

/** Buys a package, or lets the bank ask the driver about it. */
export function useTopUpPurchase() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast, showInfoToast } = useToast();
  const tellTopUp = useTellTopUp();
  const { awaited, wishFor } = useWish<Identifier>();
  const [create, { isLoading }] = useCreateTopUpPurchaseMutation({
    fixedCacheKey: TopUpCacheKeys.TopUpPurchase,
  });
  const [createAutoTopUp] = useCreateAutoTopUpMutation();

  const tellFailure = () =>
    showErrorToast(t('top-up-package:purchase_top_up_failure'), {
      props: { testID: 'ErrorToast' },
    });

  const finish = (error: unknown, signal: AbortSignal, { onAnswered, onDone }: Steps) => {
    onAnswered();
    if (isOutcomeUnknown(error)) {
      // Before he asks again, he sees on the screen behind what he has.
      showInfoToast(t('payment-transaction-sca:waiting-for-3ds-result'));
    } else if (error) {
      return tellFailure();
    }
    if (!signal.aborted) onDone();
  };

  const buy = (wanted: TopUpPackageSchema, payload: TopUpPurchaseRequestSchema, steps: Steps) =>
    wishFor(wanted.id, async (signal) => {
      const topUpId = wanted.id;
      const { error } = await create({ topUpId, payload });
      const id = (error as RequestError | undefined)?.response?.data.transactionId;
      if (!id) {
        onceFulfilled(error, () => tellTopUp(sumUp(wanted), wanted.currency));
        return finish(error, signal, steps);
      }
      const transactionId = id as Identifier;
      try {
        await dispatch(readTransaction(transactionId));
      } catch {
        // The sheet stays for another try.
        return tellFailure();
      }
      steps.onAnswered();
      const isAsked = await dispatch(askBankQuestion({ transactionId, topUpId }, signal));
      if (!isAsked) tellFailure();
    });

  /** Has a low balance buy the package from now on. */
  const register = (topUpId: Identifier, steps: Steps) =>
    wishFor(topUpId, async (signal) => {
      const { error } = await createAutoTopUp(topUpId);
      finish(error, signal, steps);
    });

  return { buy, register, isBuying: isLoading || awaited !== undefined };
}
