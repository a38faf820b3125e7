/*
 * Renders a separator, a title and a button for whichever of Apple and Google the caller has
 * enabled. It keeps no state of its own: a press hands the matching LoginTypeEnum to onPress, and
 * the caller passes a type back as loading to make that button show progress.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Button, Separator, Typography } from '@/design_system/components';
import { apple, google } from '@/design_system/icons';
import { LoginTypeEnum } from '@/platform/backend-client';

interface ThirdPartyButtonsProps {
  hasApple: boolean;
  hasGoogle: boolean;
  /** The one with which a login is under way. */
  loading?: LoginTypeEnum;
  onPress: (type: LoginTypeEnum) => void;
}

export const ThirdPartyButtons = ({
  hasApple,
  hasGoogle,
  loading,
  onPress,
}: ThirdPartyButtonsProps) => {
  const { t } = useTranslation();
  // Without this the separator and the title would stand above nothing. Hooks have to stay above
  // this return, since React needs the same ones in each render.
  if (!hasApple && !hasGoogle) return null;
  return (
    <>
      <Separator />
      <Typography style={styles.title}>{t('login:label.login-with')}</Typography>
      {hasApple && (
        <Button
          type="secondary"
          leftIcon={apple}
          isLoading={loading === LoginTypeEnum.Apple}
          onPress={() => onPress(LoginTypeEnum.Apple)}
        >
          {t('login:button-apple')}
        </Button>
      )}
      {hasGoogle && (
        <Button
          type="secondary"
          leftIcon={google}
          isLoading={loading === LoginTypeEnum.Google}
          onPress={() => onPress(LoginTypeEnum.Google)}
        >
          {t('login:button-google')}
        </Button>
      )}
    </>
  );
};

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
