import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useGetContentQuery } from '@/backend/content/ContentEndpoints';
import { Logger } from '@/core/Logger';
import { ScreenName } from '@/core/ScreenName';
import { Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { envelope, phone, type IconDefinition } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type { FAQSchema, HelpCenterSchema } from '@/platform/backend-client';
import { SafeAreaView } from '@/platform/safe-area';
import { Accordion } from '@/shared/Accordion';
import { HtmlRenderer } from '@/shared/HtmlRenderer';
import { openURL } from '@/shared/openURL';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

/** How the operator helps: whom to ask, and what others have asked. */
export const InfoScreen = () => {
  const styles = useStyles();
  const { content, isLoading, refetch } = useGetContentQuery(undefined, {
    selectFromResult: ({ data, isFetching }) => ({ content: data, isLoading: isFetching && !data }),
  });
  const read = () => void refetch();
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <ScreenContainerScrollView
        showLoading={isLoading}
        skeletonLoaderType={ScreenName.Help}
        // Without a connection, the number that was shown last is worth most.
        errorComponent={{ show: !content, onErrorRetry: read }}
        refresh={read}
        isReadOffline
        style={styles.page}
      >
        <Help help={content?.helpCenter} />
        <Faqs faqs={content?.faq} />
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};

interface HelpProps extends ViewProps {
  help?: HelpCenterSchema | null;
}

const Help = ({ help, style }: HelpProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  if (!help) return null;
  return (
    <View style={[styles.section, style]}>
      <Typography type="h1" accessibilityRole="header">
        {t('info-center:help-desk.title')}
      </Typography>
      <ItemsGroup rowGap={theme.spacingItemsGroup}>
        {help.phone && <Contact icon={phone} name={help.phone} address={`tel:${help.phone}`} />}
        {help.email && (
          <Contact icon={envelope} name={help.email} address={`mailto:${help.email}`} />
        )}
      </ItemsGroup>
    </View>
  );
};

interface ContactProps {
  icon: IconDefinition;
  name: string;
  address: string;
}

const Contact = ({ icon, name, address }: ContactProps) => (
  <Item
    title={name}
    leftElement={<Icon icon={icon} size="M" />}
    onPress={() =>
      void openURL(address).catch(() => Logger.error(`Nothing on this phone opens ${address}`))
    }
  />
);

const Faqs = ({ faqs }: { faqs?: FAQSchema[] | null }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!faqs?.length) return null;
  return (
    <View style={styles.section}>
      <Typography type="h1" accessibilityRole="header">
        {t('info-center:faq.title')}
      </Typography>
      <View>
        {faqs.map(({ title, text }, index) => (
          <Accordion key={index} title={title}>
            {text && (
              <HtmlRenderer source={{ html: text }} containerProps={{ style: styles.answer }} />
            )}
          </Accordion>
        ))}
      </View>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    page: { gap: theme.spacingL },
    section: { gap: theme.spacingS },
    answer: { padding: theme.spacingS },
  }),
);
