import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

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
  const styles = useStyles();
  const [page, setPage] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (!intent?.redirectUrl) return <GenericError />;
  if (page === 'failed' && !isLoading) return <GenericError onRetry={() => setPage('loading')} />;

  return (
    <View style={styles.page}>
      {isError && <View style={styles.alert}>{renderAlert()}</View>}
      <WebPage
        source={{ uri: intent.redirectUrl }}
        style={styles.web}
        onAddress={(address, navigationType) => {
          if (isCardRegistered(intent, address, navigationType)) onSubmit();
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
    alert: { margin: theme.spacingS },
    web: { flex: 1 },
  }),
);
