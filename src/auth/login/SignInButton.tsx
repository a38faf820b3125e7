import { useTranslation } from 'react-i18next';

import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';

/** For who went on without signing in. */
export const SignInButton = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <Button leftIcon={rtlSignInIcon} onPress={() => dispatch(setIsAuthenticationSkipped(false))}>
      {t('menu:login-or-register-button')}
    </Button>
  );
};
