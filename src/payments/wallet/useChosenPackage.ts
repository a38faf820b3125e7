import { useState } from 'react';

import { isSameId } from '@/backend/isSameId';
import { selectPaymentsAtBank } from '@/backend/payments';
import { askAgain } from '@/backend/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier, TopUpPackageSchema } from '@/platform/backend-client';

import type { useTopUpOffer } from './useTopUpOffer';

type Offer = Pick<ReturnType<typeof useTopUpOffer>, 'packages' | 'readAnew'>;

/** What the driver is asked about: its price is read when the question opens, and before he can agree. */
export function useChosenPackage({ packages, readAnew }: Offer) {
  const dispatch = useAppDispatch();
  const atBank = useAppSelector(selectPaymentsAtBank);
  const [choice, setChoice] = useState<{ id: Identifier; isReading: boolean }>();
  const close = () => setChoice(undefined);

  const choose = async ({ id }: TopUpPackageSchema) => {
    const payment = atBank.find(({ topUpId }) => isSameId(topUpId, id));
    // He goes on with that one or calls it off, before he pays for another.
    if (payment) return dispatch(askAgain(payment));
    const wanted = { id, isReading: true };
    setChoice(wanted);
    const isRead = await readAnew();
    setChoice((now) => (now === wanted ? (isRead ? { id, isReading: false } : undefined) : now));
  };

  return {
    /** Nothing once it is no longer sold. */
    chosen: packages.find(({ id }) => id === choice?.id),
    isReading: !!choice?.isReading,
    choose,
    close,
  };
}
