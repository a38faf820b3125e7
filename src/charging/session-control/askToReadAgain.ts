import { selectHasUser } from '@/core/authentication/authenticationSlice';
import type { AppDispatch, RootState } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { translateKey } from '@/translations';

/** Says that the charge can't be read, and lets the driver try it once more. */
export const askToReadAgain =
  (readAgain: () => void) => (_dispatch: AppDispatch, getState: () => RootState) => {
    // Who has been signed out is told that. He has no charge here any more.
    if (!selectHasUser(getState())) return;
    showAlert(translateKey('session:running.fetch-session-failure'), '', [
      { text: translateKey('message:retry'), onPress: readAgain },
    ]);
  };
