import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { isSameId } from '@/backend/isSameId';
import { selectBankQuestion, selectPaymentsAtBank } from '@/backend/payments';
import { askAgain, isPurchaseInDoubt, sumUp } from '@/backend/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier, TopUpPackageSchema } from '@/platform/backend-client';
import { holdCardNumber } from '@/shared/numbers/numbers';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import type { TopUpOffer, useTopUpOffer } from './useTopUpOffer';

interface Choice {
  id: Identifier;
  isReading: boolean;
  /** Nobody knows what has become of the purchase before. */
  isInDoubt: boolean;
}

/** What the driver is asked about: all that it names is read when the question opens, and before he can agree. */
export function useChosenPackage(
  { readAnew, ...offer }: ReturnType<typeof useTopUpOffer>,
  /** Gives the key of a text that names what is charged, and what it brings. */
  getDescription: (offer: TopUpOffer) => string,
) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { formatFieldPrice } = usePriceFieldsFormatter();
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
    const now = await readAnew();
    if (latest.current !== wanted) return undefined;
    show(now && { ...wanted, isReading: false, isInDoubt: isPurchaseInDoubt() });
    return now;
  };

  const choose = ({ id }: TopUpPackageSchema) => {
    const payment = [question, ...atBank].find((open) => isSameId(open?.topUpId, id));
    // He goes on with that one or calls it off, before he pays for another.
    return payment ? dispatch(askAgain(payment)) : look(id);
  };

  const ask = (now: TopUpOffer) => {
    const chosen = now.packages.find(({ id }) => id === choice?.id);
    const { payment, status } = now;
    if (!chosen || !payment) return undefined;
    const { price, currency } = chosen;
    const terms = t(getDescription(now), {
      paymentMethod: holdCardNumber(payment.name),
      price: formatFieldPrice(price, currency),
      total: formatFieldPrice(sumUp(chosen), currency),
      autoTopUpTriggerAmount: formatFieldPrice(Number(status?.autoTopUpThreshHold ?? 0), currency),
    });
    return { ...now, chosen, payment, terms };
  };
  const asked = ask(offer);

  /** What he has read is what he pays: with other terms the question stays, and names them. */
  const agree = async (act: (now: NonNullable<typeof asked>, isMeant: boolean) => unknown) => {
    if (!choice) return;
    const offered = await look(choice.id);
    if (isPurchaseInDoubt() && !choice.isInDoubt) return;
    const now = offered && ask(offered);
    if (now && now.terms === asked?.terms) act(now, choice.isInDoubt);
  };

  return {
    /** Nothing once it is no longer sold, or there is nothing left to pay with. */
    asked,
    isReading: !!choice?.isReading,
    isInDoubt: !!choice?.isInDoubt,
    choose,
    agree,
    close: () => show(undefined),
  };
}
