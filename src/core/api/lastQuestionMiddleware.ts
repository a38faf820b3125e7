import { isFulfilled, isRejected, type Middleware } from '@reduxjs/toolkit';

import { afresh, api } from './api';

interface Question {
  endpointName: string;
  originalArgs: unknown;
  queryCacheKey?: string;
}

const areSame = (one: Question, other: Question) =>
  JSON.stringify(one.originalArgs) === JSON.stringify(other.originalArgs);

/**
 * A paged list has one entry for all its pages, and while an entry is being read the cache drops every other
 * question to it. This asks the last one when the running read is done.
 */
export const lastQuestionMiddleware: Middleware = ({ dispatch, getState }) => {
  const dropped = new Map<string, Question>();

  return (next) => (action) => {
    const result = next(action);
    if (!isFulfilled(action) && !isRejected(action)) return result;
    const question = action.meta.arg as Question | undefined;
    const key = question?.queryCacheKey;
    if (!key) return result;

    if (isRejected(action) && action.meta.condition) {
      // Without a running read, the entry itself has answered.
      if (getState().api.queries[key]?.status === 'pending') dropped.set(key, question);
      return result;
    }
    const last = dropped.get(key);
    dropped.delete(key);
    if (last && !areSame(last, question)) {
      // The domains' operations are unknown to the type of the bare cache.
      const { initiate } = api.endpoints[last.endpointName as never] as any;
      dispatch(initiate(last.originalArgs, afresh));
    }
    return result;
  };
};
