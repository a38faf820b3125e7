/*
 * Draws the menu of a driver without an account: a centred greeting, the button to sign in, and
 * rows for the settings and the terms. The settings row navigates directly, while the terms row
 * hands its press to useOpenTerms, which decides between a single document and the list. Nothing
 * is fetched or kept here apart from what that hook reads.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { SignInButton } from '@/auth/login/SignInButton';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Typography } from '@/design_system/components';
import { clipboardCheck, gear } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

import { MenuItem } from './MenuItem';
import { useOpenTerms } from './useOpenTerms';

/** For drivers who went on without signing in. */
export const AdHocUserMenuContent = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const openTerms = useOpenTerms();
  return (
    <View style={styles.block}>
      <Typography type="h1" accessibilityRole="header" style={styles.heading}>
        {t('menu:welcome')}
      </Typography>
      <SignInButton />
      <MenuItem
        icon={gear}
        description={t('menu:items.settings')}
        onPress={() => navigate(ScreenName.Settings)}
      />
      <MenuItem icon={clipboardCheck} description={t('menu:items.terms')} onPress={openTerms} />
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ block: { gap: theme.spacingS }, heading: { textAlign: 'center' } }),
);
