import { useTranslation } from 'react-i18next';

import { useAppDispatch } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';

import { skipSignIn } from './giveUpLogin';

/** Leads into the app without signing in. `onSkip` comes first. */
export const SkipButton = ({ onSkip }: { onSkip: () => void }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const skip = () => {
    onSkip();
    dispatch(skipSignIn());
  };
  return (
    <Button type="secondary" rightIcon={rtlAnglesRightIcon} onPress={skip}>
      {t('login:button-skip')}
    </Button>
  );
};
