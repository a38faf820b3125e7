/*
 * Draws the button that leads from the login back to the choice of a country. A press first
 * reopens the choice in the operator setup and then shows the screen for it.
 */
import { useTranslation } from 'react-i18next';

import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useOperatorSetupActions } from '@/core/operator-setup/operatorSetupActions';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { rtlChevronLeftIcon } from '@/design_system/icons';

export const BackToCountryButton = () => {
  const { t } = useTranslation();
  const { popTo } = useAuthNavigation();
  const { reselectOperatorCountry } = useOperatorSetupActions();

  const chooseCountry = () => {
    reselectOperatorCountry();
    // Goes back to that screen where it is already in the stack, instead of putting a second one
    // on top.
    popTo(ScreenName.SelectOperatorCountry);
  };
  return (
    <Button type="text" size="M" leftIcon={rtlChevronLeftIcon} onPress={chooseCountry}>
      {t('login:button-back-to-country-selection')}
    </Button>
  );
};
