/*
 * Adds the query for the operator's setup to the shared api. The answer is normalised first and
 * then goes two ways: through `applyOperatorSetup`, which settles the country, and into the cache,
 * where selectors read it.
 */
import type { OperatorSetupSchema } from '@/platform/backend-client';

import { api, CommonTag, toCacheResult } from '../api';
import { mobileSDK } from '../backend-client';
import { applyOperatorSetup } from './applyOperatorSetup';

export const OperatorSetupApiTag = { Setup: 'OperatorSetup' } as const;

export const OperatorSetupEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(OperatorSetupApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Also puts the country in force that follows from the answer. */
      operatorSetup: build.query<OperatorSetupSchema, void>({
        queryFn: (_, { dispatch }) =>
          toCacheResult(async () => {
            const answer = await mobileSDK.settings().getSettingOperator();
            const setup = {
              ...answer,
              // A choice among none would keep drivers out.
              isEnabled: answer.isEnabled && answer.countries.length > 0,
              defaultCountry: answer.defaultCountry ?? null,
            };
            // Comes before the return, so the country is settled by the time the query is
            // fulfilled. It needs the normalised setup, in which an empty country list counts as
            // not enabled.
            dispatch(applyOperatorSetup(setup));
            return setup;
          }),
        providesTags: [OperatorSetupApiTag.Setup, CommonTag.Public, CommonTag.Translated],
      }),
    }),
  });

export const { useOperatorSetupQuery, useLazyOperatorSetupQuery } = OperatorSetupEndpoints;
