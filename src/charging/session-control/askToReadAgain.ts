import { showAlert } from '@/platform/alert';
import { translateKey } from '@/translations';

/** Says that the charge can't be read, and lets the driver try it once more. */
export const askToReadAgain = (readAgain: () => void) =>
  showAlert(translateKey('session:running.fetch-session-failure'), '', [
    { text: translateKey('message:retry'), onPress: readAgain },
  ]);
