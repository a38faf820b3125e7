/*
 * Draws a text button that leaves the current step of the login and returns to the address form.
 */
import { useTranslation } from 'react-i18next';

import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { rtlChevronLeftIcon } from '@/design_system/icons';

/** Leads back to the login screen, which still has the address. */
export const ChangeEmailButton = () => {
  const { t } = useTranslation();
  // `popTo` returns to the mounted screen with its form as it was, whereas a newly pushed one
  // would start with an empty field.
  const { popTo } = useAuthNavigation();
  return (
    <Button
      type="text"
      size="M"
      leftIcon={rtlChevronLeftIcon}
      onPress={() => popTo(ScreenName.Login)}
    >
      {t('register:change-email-address')}
    </Button>
  );
};
