import { useTranslation } from 'react-i18next';

import {
  askBankQuestion,
  leaveBankQuestion,
  TopUpCacheKeys,
  useCreateTopUpPurchaseMutation,
} from '@/backend/wallet';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import type {
  Identifier,
  RequestError,
  TopUpPurchaseRequestSchema,
} from '@/platform/backend-client';

interface Steps {
  /** The driver has his answer, or his bank has a question. */
  onAnswered: () => void;
  onPaid: () => void;
}

/** Buys a package, or lets the bank ask the driver about it. */
export function useTopUpPurchase() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const { awaited, wishFor } = useWish<Identifier>();
  const [create, { isLoading }] = useCreateTopUpPurchaseMutation({
    fixedCacheKey: TopUpCacheKeys.TopUpPurchase,
  });

  const tellFailure = () =>
    showErrorToast(t('top-up-package:purchase_top_up_failure'), {
      props: { testID: 'ErrorToast' },
    });

  const buy = (
    topUpId: Identifier,
    payload: TopUpPurchaseRequestSchema,
    { onAnswered, onPaid }: Steps,
  ) =>
    wishFor(topUpId, async (signal) => {
      const { error } = await create({ topUpId, payload });
      const transactionId = (error as RequestError | undefined)?.response?.data.transactionId;
      if (transactionId) {
        try {
          await dispatch(askBankQuestion({ transactionId: transactionId as Identifier, topUpId }));
        } catch {
          // He can try again at once.
          return tellFailure();
        }
      }
      onAnswered();
      if (!error && !signal.aborted) onPaid();
      if (error && !transactionId) tellFailure();
      if (transactionId && signal.aborted) await dispatch(leaveBankQuestion());
    });

  return { buy, isBuying: isLoading || awaited !== undefined };
}
