/*
 * Renders a button that dispatches openSignIn. That goes through letGuestGo first, so a guest
 * whose charge is still running gets an alert and stays a guest.
 */
import { useTranslation } from 'react-i18next';

import { useAppDispatch } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';

import { openSignIn } from './openSignIn';

/** For who went on without signing in. */
export const SignInButton = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <Button leftIcon={rtlSignInIcon} onPress={() => dispatch(openSignIn())}>
      {t('menu:login-or-register-button')}
    </Button>
  );
};
