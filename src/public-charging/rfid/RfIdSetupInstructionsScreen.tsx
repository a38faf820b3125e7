/*
 * Explains in three numbered steps how a card is registered, and leads on to the QR scanner. As it
 * opens, it also asks for permission for push notifications. The scanner is told which screen to
 * open after a success, so this one takes no part in what follows.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { usePushNotifications } from '@/backend/push-notifications/usePushNotifications';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button, Separator, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { device } from '@/platform/device';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

/** How a card comes onto the account at a charger's reader. */
export const RfIdSetupInstructionsScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { requestPermission } = usePushNotifications();
  // `void` makes the effect return undefined, because React would take any other returned value
  // for a clean-up function.
  useEffect(() => void requestPermission(), [requestPermission]);

  // The number comes from the position, so index 0 reads "1. …", and a line follows each step but
  // the last. The titles are also the React keys, so they must differ from each other in every
  // language.
  const steps = [
    { title: t('rfids:register.1.title'), text: t('rfids:register.1.descr') },
    { title: t('rfids:register.2.title'), text: t('rfids:register.2.descr') },
    { title: t('rfids:register.3.title'), text: t('rfids:register.3.descr') },
  ];
  return (
    <ScreenContainerScrollView style={styles.page}>
      <Typography>{t('rfids:register-info', { appName: device.appName })}</Typography>
      {steps.map(({ title, text }, index) => (
        <View key={title} style={styles.step}>
          <Typography type="h1">{`${index + 1}. ${title}`}</Typography>
          <Typography>{text}</Typography>
          {index < steps.length - 1 && <Separator style={styles.line} />}
        </View>
      ))}
      <Button
        onPress={() =>
          navigate(ScreenName.ScanQR, { onSuccessNavToScreen: ScreenName.ReadRfIdTag })
        }
        style={styles.scan}
      >
        {t('rfids:scan-qr-code-button')}
      </Button>
    </ScreenContainerScrollView>
  );
};

/**
 * The automatic margin of `scan` takes up the height that is left over above the button, if any.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { gap: theme.spacingS },
    step: { gap: theme.spacingXS },
    line: { marginTop: theme.spacingXS },
    scan: { marginTop: 'auto' },
  }),
);
