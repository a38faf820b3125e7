/*
 * Tells the driver that the app must be updated and, where `useUpgrade` knows a store link, offers
 * a button that opens it. Without a link just the header and the text remain. `RootNavigation`
 * shows this screen outside a `Branch`, so code here can't count on that container or its
 * navigation hooks.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Logger } from '@/core/Logger';
import { useUpgrade } from '@/core/upgrade/useUpgrade';
import { Button, Typography } from '@/design_system/components';
import { cloudArrowUp } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { links } from '@/platform/links';
import { SafeAreaView } from '@/platform/safe-area';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

export const UpgradeRequiredScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { storeLink } = useUpgrade();

  // Takes the link as an argument because `storeLink` may be missing at this point; the button
  // passes it on after checking.
  const openStore = (link: string) =>
    links.open(link).catch((error) => {
      // A failed opening is logged and goes no further: the screen stays as it is and the button
      // can be pressed again.
      Logger.error('An error occurred opening store url', error);
    });

  return (
    <SafeAreaView style={styles.screen}>
      <ScreenContainerScrollView style={styles.page}>
        <Typography type="h1" accessibilityRole="header" style={styles.text}>
          {t('message:updateRequired.header')}
        </Typography>
        <Typography type="bodyBig" style={[styles.text, styles.paragraph]}>
          {t('message:updateRequired.text')}
        </Typography>
        {storeLink && (
          <Button
            leftIcon={cloudArrowUp}
            onPress={() => openStore(storeLink)}
            style={styles.update}
          >
            {t('message:updateRequired.update-button-text')}
          </Button>
        )}
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};

/**
 * Outside a `Branch` no navigation theme colours the ground, so `screen` sets `colorBase` itself.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: theme.colorBase },
    page: { alignItems: 'center', justifyContent: 'center' },
    text: { textAlign: 'center' },
    paragraph: { marginTop: theme.spacingL },
    update: { marginTop: theme.spacingS },
  }),
);
