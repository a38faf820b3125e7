import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { SignInButton } from '@/auth/login/SignInButton';
import { StartAdHocSessionButton } from '@/charging/guest-charging/StartAdHocSessionButton';
import { Alert, Separator, Typography } from '@/design_system/components';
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
      <SignInButton />
    </View>
  );
};
