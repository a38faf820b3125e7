/*
 * Opens the intent's redirectUrl in a web page and watches the addresses it goes to. As soon as
 * isCardRegistered accepts one, onSubmit has the method stored, without a press by the driver. If
 * storing fails, the alert and a retry button appear above the page, and the retry repeats only
 * the storing.
 */
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { PaymentMethodIntentResponseSchema } from '@/platform/backend-client';
import { WebPage } from '@/platform/web-page';
import { GenericError } from '@/shared/GenericError';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

import { isCardRegistered } from './isCardRegistered';

interface WebViewPaymentMethodProps {
  paymentMethodResponse?: PaymentMethodIntentResponseSchema;
  isLoading: boolean;
  isError: boolean;
  renderAlert: () => ReactNode;
  onSubmit: () => void;
}

/** The processor's own page, where the driver types his card. */
export const WebViewPaymentMethod = ({
  paymentMethodResponse: intent,
  isLoading,
  isError,
  renderAlert,
  onSubmit,
}: WebViewPaymentMethodProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Tells of the web page alone; isLoading and isError tell of storing the card. The overlay
  // covers both waits: the page's first load and the storing.
  const [page, setPage] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Without an address there is nothing to open again, so this error offers no retry.
  if (!intent?.redirectUrl) return <GenericError />;
  // A page that has registered the card isn't opened again: it would be typed, and stored, twice.
  if (page === 'failed' && !isLoading && !isError) {
    // No WebPage is mounted while this error shows. Going back to 'loading' mounts a new one at
    // the same redirectUrl.
    return <GenericError onRetry={() => setPage('loading')} />;
  }

  return (
    <View style={styles.page}>
      {isError && (
        <View style={styles.failure}>
          {renderAlert()}
          <Button onPress={onSubmit}>{t('message:retry')}</Button>
        </View>
      )}
      <WebPage
        source={{ uri: intent.redirectUrl }}
        title={t('addPaymentMethod:title')}
        style={styles.web}
        onAddress={(address, navigationType) => {
          // May hold for several addresses in a row. The further onSubmit calls do no harm, as
          // useAddPaymentMethod sends nothing while one is on its way or after a success.
          const isRegistered = isCardRegistered(intent, address, navigationType);
          if (isRegistered) onSubmit();
          return isRegistered;
        }}
        onLoad={() => setPage('shown')}
        onFailure={() => setPage('failed')}
      />
      {(page === 'loading' || isLoading) && <LoadingOverlay />}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // Over the screen's own room: the page brings its own.
    page: {
      flex: 1,
      marginTop: -theme.spacingS,
      marginHorizontal: -theme.spacingS,
      marginBottom: -theme.spacingM,
    },
    failure: { gap: theme.spacingS, margin: theme.spacingS },
    web: { flex: 1 },
  }),
);
