import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { PaymentProcessorService } from '@/backend/payments';
import { Button, Modal, SpacingComponent, Typography, useToast } from '@/design_system/components';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import type { PaymentTransactionSchema } from '@/platform/backend-client';

interface ScaVerificationModalProps {
  scaPendingTransaction: PaymentTransactionSchema;
}

/** The bank lets the charge go on only once the driver has proved that he pays. */
export const ScaVerificationModal = ({
  scaPendingTransaction: { scaMeta },
}: ScaVerificationModalProps) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { currentPaymentProcessor } = usePaymentMethods();
  const [isLoading, setIsLoading] = useState(false);
  const [isDone, setIsDone] = useState(false);

  const authenticate = async () => {
    if (!currentPaymentProcessor || !scaMeta) return;
    setIsLoading(true);
    try {
      await PaymentProcessorService.handleSCATransaction(currentPaymentProcessor, scaMeta);
      setIsDone(true);
    } catch {
      showErrorToast(t('session:running.sca-failed-title'));
    }
    setIsLoading(false);
  };

  return (
    <Modal isVisible={!isDone} aria-label={t('session:running.sca-required-modal-title')}>
      <Typography type="bodyBig" bold style={styles.text}>
        {t('session:running.sca-required-modal-title')}
      </Typography>
      <SpacingComponent />
      <Typography style={styles.text}>{t('session:running.sca-required-modal-body')}</Typography>
      <SpacingComponent />
      <Button isLoading={isLoading} onPress={authenticate}>
        {t('session:running.authenticate-now-button')}
      </Button>
    </Modal>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
