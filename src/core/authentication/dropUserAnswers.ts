import { api, tagTypes } from '../api';
import type { AppDispatch, RootState } from '../store';

/**
 * Nobody may see what the backend told the last user, or what became of his wishes. What a component
 * still holds is asked for anew.
 */
export const dropUserAnswers = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { queries, mutations } = getState().api;
  // Whose they are shows with their answer only. The next user's own question would wait for it.
  const onTheirWay = Object.values(queries).filter((entry) => entry?.status === 'pending');
  for (const entry of [...api.util.selectInvalidatedBy(getState(), tagTypes), ...onTheirWay]) {
    // The domains' operations are unknown to the type of the bare cache.
    dispatch(api.util.removeQueryData(entry!.endpointName as never, entry!.originalArgs as never));
  }
  for (const fixedCacheKey of Object.keys(mutations)) {
    dispatch(api.internalActions.removeMutationResult({ fixedCacheKey }));
  }
};
