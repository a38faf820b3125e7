import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { api, isBeingRead } from './api';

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
    // What is on its way by now doesn't know of the change, and would hide it.
    const isOutdated = isBeingRead(read.name, getState());
    const undo = show(argument, dispatch);
    try {
      await queryFulfilled;
      if (isOutdated) dispatch(api.util.invalidateTags([read.tag]));
    } catch {
      undo();
    }
  };
