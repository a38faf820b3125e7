import { takeUpWrite, UNKNOWN } from '@/core/api';
import { Storage, StorageKeyEnum } from '@/core/storage';

import { findNews, GIFTS, readCredits, type Credit } from './HistoryEndpoints';

/** A top-up of which nobody can tell yet: the phone may end the app before anybody does. */
interface OpenPurchase {
  /** See `withOutcome`. */
  once: string;
  at: number;
  before: Credit[];
  /** What it brings onto the balance. */
  sum: number;
  /** What the driver hears of it in the end. */
  done: string;
  failed: string;
}

const { OPEN_PURCHASE } = StorageKeyEnum;

export const keepPurchase = (purchase: OpenPurchase) => Storage.set(OPEN_PURCHASE, purchase);
export const forgetPurchase = () => Storage.delete(OPEN_PURCHASE);

/** In milliseconds. Until then a slow backend may still be at work. */
const LONGEST_WORK = 40_000;

/** With the next start of the app: the driver hears what has become of it, and doesn't buy it twice. */
export async function takeUpPurchase(tell: (purchase: OpenPurchase, isPaid: boolean) => void) {
  const purchase = Storage.getRecord<OpenPurchase>(OPEN_PURCHASE);
  if (!purchase) return;
  const { once, at, before, sum } = purchase;
  const hasCome = findCredit(sum);
  const find = (credits: Credit[], earlier?: Credit[]) =>
    hasCome(credits, earlier) || (Date.now() - at < LONGEST_WORK && UNKNOWN);
  const write = { once, at, before, newsOf: GIFTS, read: readCredits, find };
  await takeUpWrite(write, (isPaid) => {
    forgetPurchase();
    tell(purchase, isPaid);
  });
}

/** Whether the sum has come since. */
export const findCredit =
  (sum = 0) =>
  (credits: Credit[], before?: Credit[]) =>
    findNews(credits, before).some(({ amount = 0 }) => !!sum && Math.abs(amount - sum) < 0.005);
