import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { StartAdHocSessionButton } from '@/charging/guest-charging/StartAdHocSessionButton';
import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { useAppDispatch } from '@/core/store';
import { Alert, Button, Separator, Typography } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';

interface SignInInvitationProps {
  evse: EVSESchema;
  /** Guests may charge there. */
  isAdHoc: boolean;
}

/** For visitors without an account. */
export const SignInInvitation = ({ evse, isAdHoc }: SignInInvitationProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  return (
    <View style={{ gap: theme.spacingS, marginTop: theme.spacingS }}>
      {isAdHoc ? (
        <>
          <StartAdHocSessionButton evse={evse} />
          <Separator />
          <Typography type="bodyBig" bold style={{ textAlign: 'center' }}>
            {t('session:start.or')}
          </Typography>
        </>
      ) : (
        <Alert title={t('session:start.please-login')} />
      )}
      <Button leftIcon={rtlSignInIcon} onPress={() => dispatch(setIsAuthenticationSkipped(false))}>
        {t('menu:login-or-register-button')}
      </Button>
    </View>
  );
};
