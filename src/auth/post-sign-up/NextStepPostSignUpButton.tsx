/*
 * Draws a button that calls nextStepPostSignUpFlow without saving anything, and draws nothing
 * unless the store says that the flow is to be shown. A screen can disable it, as AddPartnerScreen
 * does while it saves.
 */
import { useTranslation } from 'react-i18next';

import { selectShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import { useNextStepPostSignUpFlow } from './useNextStepPostSignUpFlow';

/** Skips a step of a new user's set-up. Outside of it there is nothing to skip. */
export const NextStepPostSignUpButton = ({ disabled }: { disabled?: boolean }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);
  const { nextStepPostSignUpFlow } = useNextStepPostSignUpFlow();
  // Has to stay below the hooks, since React needs the same ones at each render.
  if (!isSettingUp) return null;

  return (
    <Button
      type="secondary"
      rightIcon={rtlAnglesRightIcon}
      disabled={disabled}
      onPress={nextStepPostSignUpFlow}
      style={{ marginTop: theme.spacingS }}
    >
      {t('register:skip-button')}
    </Button>
  );
};
