import { weakMapMemoize, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';

import { afresh } from '../api';
import type { AppDispatch, RootState } from '../store';

interface Result<Answer> {
  data?: Answer;
  error?: unknown;
  isError: boolean;
  isLoading: boolean;
  isSuccess: boolean;
  isUninitialized: boolean;
}

interface Subscription {
  isSubscribed(): boolean;
  unsubscribe(): void;
}

interface Endpoint<Argument, Answer> {
  initiate(
    argument: Argument,
    options?: typeof afresh,
  ): ThunkAction<Subscription, any, any, UnknownAction>;
  select(argument: Argument): (state: RootState) => Result<Answer>;
}

interface Rules<Argument> {
  isDue?: (state: RootState) => boolean;
  argumentOf?: (state: RootState) => Argument;
  /** The loading screen stays while it is on its way. */
  isAwaited?: boolean;
  /** Without its answer the app doesn't open. */
  isNeeded?: boolean;
  /** The start's retry asks again after a failure. */
  isRetried?: boolean;
}

/** A read of the start, with the rules by which it counts. All hold unless told otherwise. */
export function read<Argument, Answer>(
  endpoint: Endpoint<Argument, Answer>,
  {
    isDue = () => true,
    argumentOf = () => undefined as Argument,
    isAwaited = true,
    isNeeded = true,
    isRetried = true,
  }: Rules<Argument> = {},
) {
  // The start looks at all its reads after every change of the store.
  const selectorFor = weakMapMemoize(endpoint.select);
  const select = (state: RootState) => selectorFor(argumentOf(state))(state);
  return {
    isDue,
    argumentOf,
    isAwaited,
    isNeeded,
    isRetried,
    select,
    /** Its answer, but never one to an earlier user or for another country. */
    selectData: (state: RootState) => (isDue(state) ? select(state).data : undefined),
    ask: () => (dispatch: AppDispatch, getState: () => RootState) =>
      dispatch(endpoint.initiate(argumentOf(getState()))),
    askAgain: () => (dispatch: AppDispatch, getState: () => RootState) =>
      void dispatch(endpoint.initiate(argumentOf(getState()), afresh)),
  };
}
