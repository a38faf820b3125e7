import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import type { PaginatedResponseSchema } from '@/platform/backend-client';

import { queriesIn } from './api';
import { toCacheResult } from './toCacheResult';

/** The backend's lists come in pages of this size. */
export const PAGE_SIZE = 10;

/** The page, alone or beside what else chooses the list. Without one it's the first. */
type PageArgument = number | void | { page?: number };

const pageOf = (argument: PageArgument) =>
  (typeof argument === 'object' ? argument.page : argument) ?? 1;

/**
 * For a list that grows page by page in one entry of the cache. Page 1 replaces it; a refresh reads
 * all pages that are shown again.
 */
export const pagedList = <Argument extends PageArgument, Item>(
  readPage: (page: number, argument: Argument) => Promise<PaginatedResponseSchema<Item>>,
) => ({
  serializeQueryArgs: ({ endpointName }: { endpointName: string }) => endpointName,

  forceRefetch: (asked: { currentArg?: Argument; previousArg?: Argument }) => {
    const page = pageOf(asked.currentArg);
    return page === 1 || page !== pageOf(asked.previousArg);
  },

  queryFn: (argument: Argument, cache: BaseQueryApi) =>
    toCacheResult(async () => {
      const page = pageOf(argument);
      const shown = findShownItems<Item>(cache);
      if (page > 1 && shown) {
        const next = await readPage(page, argument);
        if (!overlap(shown, next.data)) return { ...next, data: [...shown, ...next.data] };
      }

      const pages = await Promise.all(
        Array.from({ length: page }, (_, index) => readPage(index + 1, argument)),
      );
      return { ...pages.at(-1)!, data: pages.flatMap(({ data }) => data) };
    }),
});

/** What a further page can be added to. After a failure that may be another period's list. */
function findShownItems<Item>({ getState, queryCacheKey, forced }: BaseQueryApi) {
  const entry = queriesIn(getState())[queryCacheKey!];
  if (forced || entry?.error) return undefined;
  return (entry?.data as PaginatedResponseSchema<Item> | undefined)?.data;
}

/** New items at the top have pushed shown ones to the next page. */
function overlap<Item>(shown: Item[], next: Item[]) {
  const first = JSON.stringify(next[0]);
  return shown.some((item) => JSON.stringify(item) === first);
}
