import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { useAppDispatch } from '@/core/store';
import { Alert, Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** For visitors without an account. */
export const SignInInvitation = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  return (
    <View style={{ gap: theme.spacingS, marginTop: theme.spacingS }}>
      <Alert title={t('session:start.please-login')} />
      <Button leftIcon={rtlSignInIcon} onPress={() => dispatch(setIsAuthenticationSkipped(false))}>
        {t('menu:login-or-register-button')}
      </Button>
    </View>
  );
};
