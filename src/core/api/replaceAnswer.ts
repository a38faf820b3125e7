import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { api } from './api';

interface Read<Argument, Answer> {
  name: string;
  select: (argument: Argument) => (state: any) => { data?: Answer; isUninitialized: boolean };
}

/**
 * Puts what a write or a live event tells in the place of all that was read before. Answers that
 * are still on their way are older.
 */
export const putAnswer = <Argument, Answer>(
  { name }: Read<Argument, Answer>,
  argument: Argument,
  answer: NoInfer<Answer>,
) =>
  api.util.upsertQueryEntries(
    // The domains' operations are unknown to the type of the bare cache.
    [{ endpointName: name, arg: argument, value: answer } as never],
    { ignoreEarlierFetches: true, keepRequestState: true },
  );

/** The same, but only where somebody has asked for it. */
export const replaceAnswer =
  <Argument, Answer>(read: Read<Argument, Answer>, argument: Argument, answer: NoInfer<Answer>) =>
  (dispatch: BaseQueryApi['dispatch'], getState: () => unknown) => {
    if (read.select(argument)(getState()).isUninitialized) return;
    dispatch(putAnswer(read, argument, answer));
  };
