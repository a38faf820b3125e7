import { useRef, useState } from 'react';

import { isSameId } from '@/backend/isSameId';
import { selectBankQuestion, selectPaymentsAtBank } from '@/backend/payments';
import { askAgain, isPurchaseInDoubt, sumUp } from '@/backend/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier, TopUpPackageSchema } from '@/platform/backend-client';

import type { useTopUpOffer } from './useTopUpOffer';

type Offer = Pick<ReturnType<typeof useTopUpOffer>, 'packages' | 'readAnew'>;
type OfferNow = NonNullable<Awaited<ReturnType<Offer['readAnew']>>>;

interface Choice {
  id: Identifier;
  isReading: boolean;
  /** Nobody knows what has become of the purchase before. */
  isInDoubt: boolean;
}

/** What the driver is asked about: its price is read when the question opens, and before he can agree. */
export function useChosenPackage({ packages, readAnew }: Offer) {
  const dispatch = useAppDispatch();
  const question = useAppSelector(selectBankQuestion);
  const atBank = useAppSelector(selectPaymentsAtBank);
  const [choice, setChoice] = useState<Choice>();
  const latest = useRef(choice);
  const show = (now: typeof choice) => {
    latest.current = now;
    setChoice(now);
  };

  /** Reads the offer while the question waits, which goes where nobody can tell. Gives nothing once it is gone. */
  const look = async (id: Identifier) => {
    const wanted = { id, isReading: true, isInDoubt: isPurchaseInDoubt() };
    show(wanted);
    const offer = await readAnew();
    if (latest.current !== wanted) return undefined;
    show(offer && { ...wanted, isReading: false, isInDoubt: isPurchaseInDoubt() });
    return offer;
  };

  const choose = ({ id }: TopUpPackageSchema) => {
    const payment = [question, ...atBank].find((open) => isSameId(open?.topUpId, id));
    // He goes on with that one or calls it off, before he pays for another.
    return payment ? dispatch(askAgain(payment)) : look(id);
  };

  /** What he has read is what he pays: with other terms the question stays, and names them. */
  const agree = async (
    read: TopUpPackageSchema,
    act: (offer: OfferNow, isMeant: boolean) => unknown,
  ) => {
    const isMeant = !!choice?.isInDoubt;
    const offer = await look(read.id);
    if (isPurchaseInDoubt() && !isMeant) return;
    const now = offer?.packages?.find(({ id }) => id === read.id);
    if (now && now.price === read.price && sumUp(now) === sumUp(read)) act(offer!, isMeant);
  };

  return {
    /** Nothing once it is no longer sold. */
    chosen: packages.find(({ id }) => id === choice?.id),
    isReading: !!choice?.isReading,
    isInDoubt: !!choice?.isInDoubt,
    choose,
    agree,
    close: () => show(undefined),
  };
}
