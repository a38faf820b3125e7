import { api, tagTypes } from '../api';
import type { AppDispatch, RootState } from '../store';

/**
 * Nobody may see what the backend told the last user. What a component still holds is asked for
 * anew.
 */
export const dropUserAnswers = () => (dispatch: AppDispatch, getState: () => RootState) => {
  for (const entry of api.util.selectInvalidatedBy(getState(), tagTypes)) {
    // The domains' operations are unknown to the type of the bare cache.
    dispatch(api.util.removeQueryData(entry.endpointName as never, entry.originalArgs as never));
  }
  // Answers that are still on their way go as soon as they come.
  dispatch(api.util.invalidateTags([...tagTypes]));
};
