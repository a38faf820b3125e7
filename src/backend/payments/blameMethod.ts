import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { getResponseStatus } from '@/core/api';
import { isLoginOver, RequestError, type PaymentMethodSchema } from '@/platform/backend-client';

import { readPaymentMethods } from './PaymentsEndpoints';

/** The backend's answer where a payment method can't be used. */
const CANNOT_BE_USED = 407;

/** Neither answered nor given up. */
const isUnanswered = (failure: unknown): failure is RequestError =>
  failure instanceof RequestError &&
  !failure.response &&
  failure.code !== 'ECONNABORTED' &&
  !isLoginOver(failure);

/**
 * Browsers and Android take that answer for one of a proxy, and hand over none at all. After such a failure of
 * a payment the app looks at the method itself: one that has expired or gone is the reason.
 */
export async function blameMethod<Answer>(
  payment: Promise<Answer>,
  methodId: PaymentMethodSchema['id'] | undefined,
  cache: BaseQueryApi,
): Promise<Answer> {
  try {
    return await payment;
  } catch (failure) {
    const readAgain = () => readPaymentMethods(cache).catch(() => undefined);
    // One that has gone is offered no more.
    if (getResponseStatus(failure) === CANNOT_BE_USED) await readAgain();
    if (!isUnanswered(failure) || methodId === undefined) throw failure;
    const methods = await readAgain();
    if (!methods || methods.some(({ id, hasExpired }) => id === methodId && !hasExpired)) {
      throw failure;
    }
    const { message, config, code } = failure;
    throw new RequestError(message, config, code, { status: CANNOT_BE_USED, data: {} });
  }
}
