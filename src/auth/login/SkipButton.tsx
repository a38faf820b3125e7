/*
 * Renders a secondary button that sets the isAuthenticationSkipped flag in the store when pressed.
 * openSignIn sets the same flag back to false, which is how a guest returns to the sign-in.
 */
import { useTranslation } from 'react-i18next';

import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';

/** Leads into the app without signing in. */
export const SkipButton = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <Button
      type="secondary"
      rightIcon={rtlAnglesRightIcon}
      onPress={() => dispatch(setIsAuthenticationSkipped(true))}
    >
      {t('login:button-skip')}
    </Button>
  );
};
