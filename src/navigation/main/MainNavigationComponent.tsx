import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import Logo from '@operator/Logo';

import { LanguageSwitcher } from '@/auth/language-switcher/LanguageSwitcher';
import {
  selectIsAuthenticated,
  setIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

/** What a driver sees who has signed in or went on without it. */
export const MainNavigationComponent = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  return (
    <SafeAreaView style={styles.page}>
      <LanguageSwitcher style={styles.language} />
      <Logo />
      <Typography type="h1">{t('menu:welcome')}</Typography>
      {!isAuthenticated && (
        <Button type="secondary" onPress={() => dispatch(setIsAuthenticationSkipped(false))}>
          {t('menu:login-or-register-button')}
        </Button>
      )}
    </SafeAreaView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: theme.spacingS,
      backgroundColor: theme.colorBase,
    },
    language: { width: 150, alignSelf: 'flex-end', zIndex: 1 },
  }),
);
