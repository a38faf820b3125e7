import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button, Typography } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { MessageModal } from '@/shared/MessageModal';

import type { useSubscriptionModal } from './useSubscriptionModal';

type SubscriptionModalProps = NonNullable<ReturnType<typeof useSubscriptionModal>['modal']>;

/** Asks before money moves, or says that it didn't. */
export const SubscriptionModal = ({
  title,
  message,
  isAboutFailure,
  isScaRequired,
  loading,
  loadingCancelSCA,
  onConfirm,
  onClose,
  onCancelPayment,
}: SubscriptionModalProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const isBusy = loading || loadingCancelSCA;

  const getConfirmLabel = () => {
    if (!isAboutFailure) return t('subscriptionPlans:alerts.confirm');
    return isScaRequired ? t('pay-for-session:authenticate') : t('pay-for-session:pay-now');
  };

  return (
    <MessageModal
      isVisible
      type={isAboutFailure ? 'danger' : undefined}
      title={title}
      message={message}
      onClose={loading ? undefined : onClose}
    >
      {isScaRequired && (
        <>
          <Typography type="h1" style={styles.text}>
            {t('pay-for-session:sca-title')}
          </Typography>
          <Typography style={styles.text}>{t('pay-for-subscription:sca-description')}</Typography>
        </>
      )}
      <Button
        leftIcon={circleCheckSolid}
        isLoading={loading}
        disabled={loadingCancelSCA}
        onPress={onConfirm}
      >
        {getConfirmLabel()}
      </Button>
      {!isAboutFailure && (
        <Button type="secondary" leftIcon={circleXmarkSolid} disabled={isBusy} onPress={onClose}>
          {t('subscriptionPlans:alerts.cancel')}
        </Button>
      )}
      {isAboutFailure && !isScaRequired && (
        <Button
          type="secondary"
          disabled={isBusy}
          onPress={() => navigate(ScreenName.SelectPaymentForSubscription)}
        >
          {t('subscriptionPlans:alerts.change-payment-method')}
        </Button>
      )}
      {isAboutFailure && onCancelPayment && (
        <Button
          type="secondary"
          isLoading={loadingCancelSCA}
          disabled={loading}
          onPress={onCancelPayment}
        >
          {t('payment-transaction-sca:buttons.cancel')}
        </Button>
      )}
    </MessageModal>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
