import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import {
  buildCreateApi,
  coreModule,
  fetchBaseQuery,
  reactHooksModule,
  type BaseQueryApi,
  type BaseQueryFn,
  type FetchArgs,
} from '@reduxjs/toolkit/query/react';
import { useSelector, useStore } from 'react-redux';

import { useHolderDispatch } from './holders';
import { isOutcomeUnknown } from './openWrites';
import type { CacheOperation } from './toCacheResult';

/** What answers of several domains have in common: their reads provide it beside their own tags. */
export const CommonTag = {
  /** The operator tells everybody the same. A logout forgets all other answers. */
  Public: 'Public',
  /** Written in the driver's language. */
  Translated: 'Translated',
  /** Different for each operator country. */
  OfCountry: 'OfCountry',
  /** The read that names the country to the backend, which answers the others accordingly. */
  NamesCountry: 'NamesCountry',
} as const;

const createApi = buildCreateApi(
  coreModule(),
  reactHooksModule({
    hooks: { useDispatch: useHolderDispatch as never, useSelector, useStore },
  }),
);

/** The one data cache. Each domain injects its operations into it. */
export const api = createApi({
  // For the few operations that ask a full address. All others call the backend client.
  baseQuery: fetchBaseQuery() as BaseQueryFn<string | FetchArgs, unknown, unknown>,
  // Each domain adds its own, so the type is open.
  tagTypes: Object.values(CommonTag) as readonly string[],
  // "delayed" would hold every refresh until all running requests end.
  invalidationBehavior: 'immediately',
  endpoints: () => ({}),
});

/** How each operation asks the backend, for reads that the cache isn't to show as such. */
export const operations = new Map<string, CacheOperation<unknown, unknown>>();

const { injectEndpoints } = api;
api.injectEndpoints = (domain) =>
  injectEndpoints({
    ...domain,
    endpoints: (build) => {
      const own = domain.endpoints(build);
      for (const [name, { queryFn }] of Object.entries<any>(own)) operations.set(name, queryFn);
      return own;
    },
    // The development server loads a changed module anew: its operations take the place of the old ones.
    overrideExisting: true,
  });

/** What the cache holds, for those who know only that the store has one. */
export const queriesIn = (state: unknown) =>
  (state as { api: ReturnType<typeof api.reducer> }).api.queries;

/** For reads outside of components: the backend is asked, whatever the cache holds. */
export const afresh = { forceRefetch: true, subscribe: false } as const;

/**
 * The `selectFromResult` of a component that shows nothing but the answer. Without it the component is drawn anew
 * whenever somebody asks again, and once more when the same answer comes.
 */
export const onlyData = <Answer>({ data }: { data?: Answer }) => ({ data });

/** The same for what ends with the driver's sign-in. */
export const onlyCurrentData = <Answer>({ currentData }: { currentData?: Answer }) => ({
  currentData,
});

interface Read<Argument, Answer> {
  name: string;
  initiate: (
    argument: Argument,
    options: typeof afresh,
  ) => ThunkAction<{ unwrap: () => Promise<Answer> }, any, any, UnknownAction>;
}

/** What the backend says now, shown wherever it is read. An answer that is on its way may be older. */
export async function readAnew<Argument, Answer>(
  { name, initiate }: Read<Argument, Answer>,
  argument: Argument,
  dispatch: BaseQueryApi['dispatch'],
) {
  // The domains' operations are unknown to the type of the bare cache.
  await dispatch(api.util.getRunningQueryThunk(name as never, argument as never));
  return dispatch(initiate(argument, afresh)).unwrap();
}

/** For the `invalidatesTags` of a mutation whose failure leaves everything as it was. */
export const afterSuccess =
  (...tags: string[]) =>
  (_answer: unknown, failure: unknown) =>
    failure && !isOutcomeUnknown(failure) ? [] : tags;

/** Whether an answer of the operation is still to come, also because the last try has failed. */
export function isBeingRead(operation: string, state: unknown) {
  return Object.values(queriesIn(state)).some(
    (entry) => entry?.endpointName === operation && entry.status !== 'fulfilled',
  );
}
