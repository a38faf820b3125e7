import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { api, queriesIn } from './api';

type Dispatch = BaseQueryApi['dispatch'];

interface Write extends Pick<BaseQueryApi, 'dispatch' | 'getState'> {
  queryFulfilled: Promise<unknown>;
}

/**
 * For a mutation's `onQueryStarted`. `show` makes the change in the answer of the read and returns what
 * takes back just that change, whatever else has changed since.
 */
export const optimistic =
  <Argument>(
    read: { name: string; tag: string },
    show: (argument: Argument, dispatch: Dispatch) => () => void,
  ) =>
  async (argument: Argument, { dispatch, getState, queryFulfilled }: Write) => {
    const shownAt = Date.now();
    const undo = show(argument, dispatch);
    try {
      await queryFulfilled;
    } catch {
      return undo();
    }
    // Who was asked meanwhile didn't know of the change: his answer hides it.
    const isHidden = Object.values(queriesIn(getState())).some(
      (entry) =>
        entry?.endpointName === read.name &&
        (entry.status !== 'fulfilled' || entry.fulfilledTimeStamp > shownAt),
    );
    if (isHidden) dispatch(api.util.invalidateTags([read.tag]));
  };
