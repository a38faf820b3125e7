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

/** What the cache holds of a list. */
interface Shown<Item> extends PaginatedResponseSchema<Item> {
  /** The last page of it. */
  page: number;
}

/**
 * For a list that grows page by page in one entry of the cache; another period has another one. Page 1 replaces it.
 * A refresh reads the first page only, however many are shown: what follows stays.
 */
export const pagedList = <Argument extends PageArgument, Item>(
  readPage: (page: number, argument: Argument) => Promise<PaginatedResponseSchema<Item>>,
  /** Tells an item from the others, also when it has changed. */
  idOf: (item: Item) => string | number,
) => ({
  serializeQueryArgs: ({ queryArgs }: { queryArgs: Argument }) => ({
    ...(queryArgs as object),
    page: undefined,
  }),

  forceRefetch: (asked: { currentArg?: Argument; previousArg?: Argument }) => {
    const page = pageOf(asked.currentArg);
    return page === 1 || page !== pageOf(asked.previousArg);
  },

  queryFn: (argument: Argument, cache: BaseQueryApi) =>
    toCacheResult(async (): Promise<Shown<Item>> => {
      const page = pageOf(argument);
      const show = (answer: PaginatedResponseSchema<Item>, data: Item[]) => ({
        ...answer,
        data,
        page,
      });

      const shown = findShown<Item>(cache);
      const isNext = page === (shown?.page ?? NaN) + 1;
      if (shown && page > 1 && (isNext || page === shown.page)) {
        const next = isNext ? await readPage(page, argument) : undefined;
        const isKnown = isAmong(shown.data, idOf);
        const added = next?.data.filter((item) => !isKnown(item)) ?? [];
        const all = [...shown.data, ...added];
        if (next?.data.length === added.length) return show(next, all);
        // New items at the top have pushed shown ones to the next page, or may have.
        const first = await readPage(1, argument);
        const isFirst = isAmong(first.data, idOf);
        const rest = all.findLastIndex(isFirst) + 1;
        if (rest) return show(first, [...first.data, ...all.slice(rest)]);
      }

      const pages = await Promise.all(
        Array.from({ length: page }, (_, index) => readPage(index + 1, argument)),
      );
      return show(
        pages.at(-1)!,
        pages.flatMap(({ data }) => data),
      );
    }),
});

function findShown<Item>({ getState, queryCacheKey }: BaseQueryApi) {
  return queriesIn(getState())[queryCacheKey!]?.data as Shown<Item> | undefined;
}

function isAmong<Item>(items: Item[], idOf: (item: Item) => string | number) {
  const ids = new Set(items.map(idOf));
  return (item: Item) => ids.has(idOf(item));
}
