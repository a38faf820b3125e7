import { createAction } from '@reduxjs/toolkit';

import { api, CommonTag } from '../api';
import { DEV_SERVER_KEYS, StorageKeyEnum } from '../storage';
import type { AppDispatch, RootState } from '../store';

/**
 * What belongs to the phone and not to its user. A logout forgets all that stands neither here nor
 * among the answers that the operator gives to everybody (`CommonTag.Public`).
 */
export const keptKeys: readonly StorageKeyEnum[] = [
  StorageKeyEnum.OPERATOR_COUNTRY,
  // Whether it is still to be his: the operator may have changed his countries since.
  StorageKeyEnum.OPERATOR_COUNTRIES_LIST_LENGTH,
  StorageKeyEnum.HAS_SKIPPED_OPERATOR_SETUP,
  StorageKeyEnum.USER_LOCALE,
  StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS,
  ...DEV_SERVER_KEYS,
];
export const keptSlices: readonly (keyof RootState)[] = [
  'api',
  'bootstrap',
  'devEndpoints',
  'offline',
  'operatorSetup',
  // The language, and the theme until the next start.
  'settings',
];

/** All slices but the kept ones begin anew from what is stored. */
export const resetSlices = createAction('resetSlices');

/**
 * Nobody may see what the backend told the last user. What a component still holds is asked for anew,
 * or left alone with `onlyIfUnused`.
 */
export const forgetAnswers =
  ({ onlyIfUnused = false } = {}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const toEverybody = api.util.selectInvalidatedBy(getState(), [CommonTag.Public]);
    const kept = new Set<string>(toEverybody.map(({ queryCacheKey }) => queryCacheKey));

    for (const [key, entry] of Object.entries(getState().api.queries)) {
      // The next user's own question would wait for an answer that is still on its way.
      if (!entry || (kept.has(key) && entry.status !== 'pending')) continue;
      // The domains' operations are unknown to the type of the bare cache.
      const [name, argument] = [entry.endpointName, entry.originalArgs] as never[];
      dispatch(api.util.removeQueryData(name!, argument!, { onlyIfUnused }));
    }
  };

/** Nor what became of his wishes. */
export const forgetWrites = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { removeMutationResult } = api.internalActions;
  for (const fixedCacheKey of Object.keys(getState().api.mutations)) {
    dispatch(removeMutationResult({ fixedCacheKey }));
  }
};
