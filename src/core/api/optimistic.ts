import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

type Dispatch = BaseQueryApi['dispatch'];

/**
 * For a mutation's `onQueryStarted`. `show` makes the change in the cache and returns what takes
 * back just that change, whatever else has changed since.
 */
export const optimistic =
  <Argument>(show: (argument: Argument, dispatch: Dispatch) => () => void) =>
  async (
    argument: Argument,
    { dispatch, queryFulfilled }: { dispatch: Dispatch; queryFulfilled: Promise<unknown> },
  ) => {
    const undo = show(argument, dispatch);
    try {
      await queryFulfilled;
    } catch {
      undo();
    }
  };
