import { useRef, useState } from 'react';

import { isSameId } from '@/backend/isSameId';
import { selectPaymentsAtBank } from '@/backend/payments';
import { askAgain, sumUp } from '@/backend/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier, TopUpPackageSchema } from '@/platform/backend-client';

import type { useTopUpOffer } from './useTopUpOffer';

type Offer = Pick<ReturnType<typeof useTopUpOffer>, 'packages' | 'readAnew'>;

/** What the driver is asked about: its price is read when the question opens, and before he can agree. */
export function useChosenPackage({ packages, readAnew }: Offer) {
  const dispatch = useAppDispatch();
  const atBank = useAppSelector(selectPaymentsAtBank);
  const [choice, setChoice] = useState<{ id: Identifier; isReading: boolean }>();
  const latest = useRef(choice);
  const show = (now: typeof choice) => {
    latest.current = now;
    setChoice(now);
  };

  /** Reads the offer while the question waits. Gives nothing once that was closed. */
  const look = async (id: Identifier) => {
    const wanted = { id, isReading: true };
    show(wanted);
    const offered = await readAnew();
    return latest.current === wanted ? { offered } : undefined;
  };

  const choose = async ({ id }: TopUpPackageSchema) => {
    const payment = atBank.find(({ topUpId }) => isSameId(topUpId, id));
    // He goes on with that one or calls it off, before he pays for another.
    if (payment) return dispatch(askAgain(payment));
    const told = await look(id);
    if (told) show(told.offered && { id, isReading: false });
  };

  /** What he has read is what he pays: with other terms the question stays, and names them. */
  const agree = async (read: TopUpPackageSchema, act: () => unknown) => {
    const told = await look(read.id);
    if (!told) return;
    show({ id: read.id, isReading: false });
    const now = told.offered?.find(({ id }) => id === read.id);
    if (!told.offered || (now && now.price === read.price && sumUp(now) === sumUp(read))) act();
  };

  return {
    /** Nothing once it is no longer sold. */
    chosen: packages.find(({ id }) => id === choice?.id),
    isReading: !!choice?.isReading,
    choose,
    agree,
    close: () => show(undefined),
  };
}
