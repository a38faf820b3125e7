/*
 * Puts the terms that need consent before a signed-in driver and sends his decision on each of
 * them. The query's list is narrowed to those terms, TermsForm gathers one boolean per term, and
 * the consent mutation gets them keyed by version. Whoever doesn't want to accept can sign out
 * with the button below.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type ScrollView } from 'react-native';

import { useConsentMutation, useGetTermsQuery } from '@/backend/terms';
import { Button, Typography } from '@/design_system/components';
import { rtlSignOutIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import type { TermSchema } from '@/platform/backend-client';
import { SafeAreaView } from '@/platform/safe-area';
import { HtmlRenderer } from '@/shared/HtmlRenderer';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { useLogout } from '../logout/useLogout';
import { toFieldName, type Consents } from './TermsConsent';
import { TermsForm } from './TermsForm';

/** A signed-in driver decides on terms that are new to him. */
export const ReConsentTermsScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const frame = useRef<ScrollView>(null);
  const { data, isLoading, refetch } = useGetTermsQuery();
  // Stays undefined until there is data, which holds back the form and asks for the error view.
  // This flag picks the terms on the screen; which of them must be ticked is up to is_required in
  // TermsForm.
  const terms = data?.filter((term) => term.consent_required);
  const [sendConsent] = useConsentMutation();
  const { isLogoutInProgress, handleLogout } = useLogout();

  // Field names are turned back into version ids: for version 12, the field terms-12 with true is
  // sent as 12 with true. An optional term left unticked goes along as false. The assertions hold
  // because the form is rendered only with terms and has a default for each of them.
  const consent = (consents: Consents) =>
    void sendConsent({
      terms: Object.fromEntries(
        terms!.map((term) => [term.version_id, consents[toFieldName(term)]!]),
      ),
    });

  return (
    <SafeAreaView style={styles.screen}>
      <ScreenContainerScrollView
        ref={frame}
        showLoading={isLoading}
        errorComponent={{ show: !terms, onErrorRetry: () => void refetch() }}
        style={styles.page}
      >
        <Typography type="h1" accessibilityRole="header" style={styles.title}>
          {t('accept-terms-of-use:title')}
        </Typography>
        {terms && (
          <TermsForm
            terms={terms}
            onSubmit={consent}
            scrollViewRef={frame}
            submitText={t('terms-change:continue')}
            headerSlot={renderSummary}
          />
        )}
        <Button
          type="secondary"
          rightIcon={rtlSignOutIcon}
          isLoading={isLogoutInProgress}
          onPress={() => void handleLogout()}
        >
          {t('terms-change:cancel')}
        </Button>
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};

/** What is new in the term. */
const renderSummary = ({ version_summary }: TermSchema) =>
  version_summary && <HtmlRenderer source={{ html: version_summary }} />;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: theme.colorBase },
    page: { gap: theme.spacingXS },
    title: { marginBottom: theme.spacingXS },
  }),
);
