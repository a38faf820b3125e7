import { waitingLinks } from '@/core/navigation/waitingLinks';
import type { AppDispatch } from '@/core/store';

import { openSignIn } from '../login/openSignIn';

/** A guest turns back, also from what has led him here. */
export const refuseTerms = () => (dispatch: AppDispatch) => {
  if (dispatch(openSignIn())) waitingLinks.forget();
};
