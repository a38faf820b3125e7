import { api, retried, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  FiltersSchema,
  Identifier,
  LocationWithEVSEIdentifierResultSchema,
} from '@/platform/backend-client';

import type { PinFeature } from '../map/ClustersService';
import { readPins } from '../map/readPins';

export const LocationApiTag = {
  Pin: 'Pin',
  Filters: 'Filters',
  LocationByEvseIdentifier: 'LocationByEvseIdentifier',
} as const;

export const LocationEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(LocationApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Also makes it the only pin on the map. */
      getPin: build.query<PinFeature | undefined, Identifier>({
        queryFn: (id, { dispatch, signal }) =>
          toCacheResult(async () => {
            const ask = async () => {
              const answer = await mobileSDK.locations().getPinById(id);
              // Where there is none, or nobody waits for it any longer, the others stay.
              return signal.aborted || !answer.pins?.length ? {} : answer;
            };
            const pins = await dispatch(readPins(ask));
            if (!pins) throw new Error('No pins result');
            return pins[0];
          }),
        providesTags: [LocationApiTag.Pin],
      }),

      /** What the driver may filter the map by. */
      getFilters: build.query<FiltersSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.locations().getFilters()),
        providesTags: [LocationApiTag.Filters],
      }),

      /** For a code that was read or typed at a charge point. */
      getLocationByEvseIdentifier: build.query<LocationWithEVSEIdentifierResultSchema, string>({
        queryFn: retried((code) =>
          toCacheResult(() => mobileSDK.locations().getLocationWithEVSEIdentifierById(code)),
        ),
        providesTags: [LocationApiTag.LocationByEvseIdentifier],
      }),
    }),
  });

export const {
  useGetFiltersQuery,
  useGetLocationByEvseIdentifierQuery,
  useLazyGetLocationByEvseIdentifierQuery,
  useLazyGetPinQuery,
} = LocationEndpoints;
