import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Button, Separator, Typography } from '@/design_system/components';
import { apple, google } from '@/design_system/icons';
import { LoginTypeEnum } from '@/platform/backend-client';

interface ThirdPartyButtonsProps {
  hasApple: boolean;
  hasGoogle: boolean;
  onPress: (type: LoginTypeEnum) => void;
}

export const ThirdPartyButtons = ({ hasApple, hasGoogle, onPress }: ThirdPartyButtonsProps) => {
  const { t } = useTranslation();
  if (!hasApple && !hasGoogle) return null;
  return (
    <>
      <Separator />
      <Typography style={styles.title}>{t('login:label.login-with')}</Typography>
      {hasApple && (
        <Button type="secondary" leftIcon={apple} onPress={() => onPress(LoginTypeEnum.Apple)}>
          {t('login:button-apple')}
        </Button>
      )}
      {hasGoogle && (
        <Button type="secondary" leftIcon={google} onPress={() => onPress(LoginTypeEnum.Google)}>
          {t('login:button-google')}
        </Button>
      )}
    </>
  );
};

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
