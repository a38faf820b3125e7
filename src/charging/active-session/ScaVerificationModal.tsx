/*
 * Asks the driver to authenticate a pending payment through the payment processor. The modal
 * starts without a way out; a failed attempt adds one, and success closes it. Laying it aside
 * lasts only until the screen gains focus again. The screen keys this component by payment id, so
 * another payment starts afresh.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { PaymentProcessorService } from '@/backend/payments';
import { Button, Modal, SpacingComponent, Typography, useToast } from '@/design_system/components';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import type { PaymentTransactionSchema } from '@/platform/backend-client';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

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
  // The modal shows in 'asked' and 'refused'. From 'refused' it can move to 'laid aside' and back,
  // or to 'done' after a successful retry; nothing here leads out of 'done'.
  const [state, setState] = useState<'asked' | 'refused' | 'laid aside' | 'done'>('asked');

  const authenticate = async () => {
    setIsLoading(true);
    try {
      // Thrown inside the try so that a missing processor or missing data ends like a failed
      // attempt, with the toast and the way out.
      if (!currentPaymentProcessor || !scaMeta) throw new Error('Nobody can ask for the proof');
      await PaymentProcessorService.handleSCATransaction(currentPaymentProcessor, scaMeta);
      setState('done');
    } catch {
      setState('refused');
      showErrorToast(t('session:running.sca-failed-title'));
    }
    // Reached after success and failure alike, since the catch swallows the error, so the button
    // can be pressed again after a refusal.
    setIsLoading(false);
  };

  // Who can't prove it must still be able to end the charge, which lies beneath.
  const layAside = state === 'refused' ? () => setState('laid aside') : undefined;
  // Brings back a modal that was laid aside, as 'refused' so that it can be closed again. The
  // updater form reads the latest state and leaves the others as they are.
  useScreenFocusEffect({
    onFocus: () => setState((last) => (last === 'laid aside' ? 'refused' : last)),
  });

  return (
    <Modal
      isVisible={state === 'asked' || state === 'refused'}
      aria-label={t('session:running.sca-required-modal-title')}
      onClose={layAside}
      onBackdropPress={layAside}
    >
      <Typography type="bodyBig" bold style={styles.text}>
        {t('session:running.sca-required-modal-title')}
      </Typography>
      <SpacingComponent />
      <Typography style={styles.text}>{t('session:running.sca-required-modal-body')}</Typography>
      <SpacingComponent />
      <Button isLoading={isLoading} onPress={authenticate}>
        {t('session:running.authenticate-now-button')}
      </Button>
      {layAside && (
        <>
          <SpacingComponent />
          <Button type="secondary" disabled={isLoading} onPress={layAside}>
            {t('message:cancel')}
          </Button>
        </>
      )}
    </Modal>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
