/*
 * Stands in for a camera that can't be used: it offers the phone's settings and the form for
 * typing the ID. If the settings fail to open, the error is swallowed and the driver can still
 * type.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { links } from '@/platform/links';

import { ChargerIdForm, type ChargerIdFormProps } from './ChargerIdForm';

/**
 * Without an `onLeave` the typed text stays when the focus moves on.
 */
export const NoAccessView = (form: ChargerIdFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.view}>
      <Typography style={styles.text}>{t('scanqr:no-camera')}</Typography>
      <Button
        type="secondary"
        disabled={form.isDisabled}
        onPress={() => void links.openSettings().catch(() => {})}
      >
        {t('common:go-to-app-settings')}
      </Button>
      <ChargerIdForm {...form} />
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ view: { gap: theme.spacingM }, text: { textAlign: 'center' } }),
);
