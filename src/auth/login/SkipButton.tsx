import { useTranslation } from 'react-i18next';

import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';

/** Leads into the app without signing in. `onSkip` comes first. */
export const SkipButton = ({ onSkip }: { onSkip: () => void }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const skip = () => {
    onSkip();
    dispatch(setIsAuthenticationSkipped(true));
  };
  return (
    <Button type="secondary" rightIcon={rtlAnglesRightIcon} onPress={skip}>
      {t('login:button-skip')}
    </Button>
  );
};
