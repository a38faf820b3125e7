import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { isLoginOver } from '@/platform/backend-client';

import { afresh, api, operations, queriesIn } from './api';
import { isRefused } from './getResponseErrorMessage';
import { outdated, screensWith } from './holders';

type Dispatch = ThunkDispatch<any, any, UnknownAction>;

interface Rules {
  /** In milliseconds. What was read since counts as new. */
  age?: number;
  /** At once, also for those that no screen on show holds. */
  isUrgent?: boolean;
}

/** Asks again for answers that may have changed unheard. Those that nobody sees are read when they are next shown. */
export const readMissed =
  (tags: string[], { age = 0, isUrgent = false }: Rules = {}) =>
  (dispatch: Dispatch, getState: () => unknown) => {
    for (const { queryCacheKey: key } of api.util.selectInvalidatedBy(getState() as never, tags)) {
      const { status, fulfilledTimeStamp = 0, requestId } = queriesIn(getState())[key] ?? {};
      const ageNow = Date.now() - fulfilledTimeStamp;
      // Below zero the phone's clock has been set back.
      if (status !== 'rejected' && ageNow >= 0 && ageNow < age) continue;
      outdated.set(key, requestId);
      const screens = screensWith(key);
      if (isUrgent || screens.some((screen) => screen.isFocused())) {
        void dispatch(readQuietly(key));
      } else screens.forEach((screen) => readOnReturn(key, screen, dispatch));
    }
  };

function readOnReturn(
  key: string,
  screen: ReturnType<typeof screensWith>[number],
  dispatch: Dispatch,
) {
  const stop = screen.addListener('focus', () => {
    stop();
    // What the screen itself reads then has begun by the next turn.
    setTimeout(() => void dispatch(readQuietly(key)));
  });
}

/**
 * In milliseconds, between tries. A phone that has just woken up may not be connected yet, and nobody sees that
 * what he has on the screen couldn't be read again.
 */
export const PAUSES_AT_WAKING = [300, 2000, 10_000];

/**
 * Nobody has asked for it: no screen may wait, spin or fail because of it. So the cache hears of the answer only,
 * and of none that is older than what it holds.
 */
const readQuietly =
  (key: string, [pause, ...pauses] = PAUSES_AT_WAKING) =>
  async (dispatch: Dispatch, getState: () => unknown): Promise<void> => {
    // It may be named more than once.
    await Promise.resolve();
    const before = queriesIn(getState())[key];
    if (!before || !outdated.has(key)) return undefined;
    const isReadSince = outdated.get(key) !== before.requestId;
    outdated.delete(key);
    if (isReadSince) return undefined;

    const name = before.endpointName as never;
    const argument = before.originalArgs as never;
    const { error, ...answer } = await callOperation(name, argument, key, { dispatch, getState });
    const now = queriesIn(getState())[key];
    // Somebody else has asked since. Answers that were put there, as by another waking, leave the request's name.
    if (!now || now.requestId !== before.requestId) return undefined;
    if (isLoginOver(error)) {
      const { initiate } = api.endpoints[name] as any;
      return dispatch(initiate(argument, afresh));
    }
    // What has changed the answer meanwhile knew only a part.
    const isHalfOld = now.data !== before.data;
    if (error || isHalfOld) outdated.set(key, now.requestId);
    if (error) {
      if (pause === undefined || isRefused(error)) return undefined;
      await new Promise((resolve) => setTimeout(resolve, pause));
      return dispatch(readQuietly(key, pauses));
    }
    if (isHalfOld) return dispatch(readQuietly(key));
    const entry = { endpointName: name, arg: argument, value: answer.data } as never;
    dispatch(api.util.upsertQueryEntries([entry], { ignoreEarlierFetches: true }));
    return undefined;
  };

function callOperation(
  endpoint: string,
  argument: unknown,
  queryCacheKey: string,
  store: Pick<BaseQueryApi, 'dispatch' | 'getState'>,
) {
  const { signal, abort } = new AbortController();
  const cache = { ...store, endpoint, queryCacheKey, signal, abort, type: 'query', forced: true };
  const read = operations.get(endpoint)!;
  return read(argument, cache as BaseQueryApi) as Promise<{ data?: unknown; error?: unknown }>;
}
