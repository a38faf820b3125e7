import { takeUpWrite, UNKNOWN } from '@/core/api';
import { ofLogin } from '@/core/authentication/ofLogin';
import { Storage, StorageKeyEnum } from '@/core/storage';

import { findNews, GIFTS, readCredits, type Credit } from './HistoryEndpoints';

/** A top-up of which nobody can tell yet: the phone may end the app before anybody does. */
interface OpenPurchase {
  /** See `withOutcome`. */
  once: string;
  at: number;
  /** Where it is missing, nothing tells later whether its sum has come since. */
  before?: Credit[];
  /** What it brings onto the balance. */
  sum: number;
  /** What the driver hears of it in the end. */
  done: string;
  failed: string;
}

const { OPEN_PURCHASE } = StorageKeyEnum;

export const keepPurchase = (purchase: OpenPurchase) => Storage.set(OPEN_PURCHASE, purchase);
/** What comes from now on could be taken for it. */
export function losePurchase() {
  const purchase = Storage.getRecord<OpenPurchase>(OPEN_PURCHASE);
  if (purchase) keepPurchase({ ...purchase, before: undefined });
}

/** In milliseconds. By then he has seen on his balance what has come of it. */
const LONGEST_DOUBT = 15 * 60_000;

const doubt = ofLogin(() => ({ since: 0 }));

/** Nobody knows what has become of the last purchase. Before the next one the driver sees his balance, and is asked. */
export const isPurchaseInDoubt = () => Date.now() - doubt().since < LONGEST_DOUBT;
export const doubtPurchase = (since = Date.now()) => void Object.assign(doubt(), { since });

/** Somebody has told what has become of it. */
export function forgetPurchase() {
  Storage.delete(OPEN_PURCHASE);
  doubtPurchase(0);
}

/** In milliseconds. Until then a slow backend may still be at work. */
const LONGEST_WORK = 40_000;

/** With the next start of the app: the driver hears what has become of it, and doesn't buy it twice. */
export async function takeUpPurchase(tell: (purchase: OpenPurchase, isPaid: boolean) => void) {
  const purchase = Storage.getRecord<OpenPurchase>(OPEN_PURCHASE);
  if (!purchase) return;
  const { once, at, before, sum } = purchase;
  doubtPurchase(at);
  if (!before) return;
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
