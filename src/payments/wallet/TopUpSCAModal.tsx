/*
 * Puts the bank's open question about a top-up before the driver, with the amount due and the
 * choice to pay or to cancel. `useTopUpScaModalActions` holds the state and the handlers; the
 * component turns its answer into an overlay, nothing, or the modal. Inside the modal, the wait
 * for the bank's result takes the place of both buttons.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Alert, Button, Loader, Typography } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { DecidedButton } from '@/shared/DecidedButton';
import { LoadingOverlay } from '@/shared/LoadingOverlay';
import { MessageModal } from '@/shared/MessageModal';
import { useCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { useTopUpScaModalActions } from './useTopUpScaModalActions';

interface TopUpSCAModalProps {
  /** The driver reads what another top-up costs, or buys it. */
  isBusy: boolean;
}

/** For each screen that sells top-ups: what the driver's bank wants to know, and how it went. */
export const TopUpSCAModal = ({ isBusy }: TopUpSCAModalProps) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  // `isBusy` goes to the hook, which answers with `isModalVisible`: a transaction can therefore be
  // there while its modal is hidden.
  const { scaTransaction, ...sca } = useTopUpScaModalActions(isBusy);
  // Called before the early returns, as hooks must run in each render; without a transaction it
  // gets undefined.
  const currency = useCurrency(scaTransaction?.currencyId);
  // Whoever comes back from his bank, or by a message about it, hears first how it went.
  if (sca.isLookingUp) return <LoadingOverlay />;
  // Comes after the lookup check: while looking up, the overlay shows even if there is no
  // transaction yet.
  if (!scaTransaction) return null;

  // The step has one value at a time, so just one button can be loading while it disables the
  // other. With 'starting', paying spins and cancelling is barred; with 'called off' it is the
  // reverse. With 'failed' neither applies, and both stand beneath the error notice.
  const isStarting = sca.step === 'starting';
  const isBeingCalledOff = sca.step === 'called off';
  const amountDue = formatFieldPrice(scaTransaction.totalAmount, currency);
  return (
    <MessageModal
      isVisible={sca.isModalVisible}
      type="danger"
      title={t('payment-transaction-sca:title')}
      message={t('payment-transaction-sca:description')}
      onClose={sca.handleClose}
      testID="Modal"
    >
      <Typography bold style={styles.text}>
        {`${t('payment-transaction-sca:amount-due')} ${amountDue}`}
      </Typography>
      {sca.step === 'failed' && (
        <Alert type="danger" title={t('payment-transaction-sca:loading-details-failed-message')} />
      )}
      {sca.isWaitingForScaResult ? (
        <>
          <Typography type="h1" aria-live="polite" style={styles.text}>
            {t('payment-transaction-sca:waiting-for-3ds-result')}
          </Typography>
          <Loader size="L" aria-label={t('payment-transaction-sca:waiting-for-3ds-result')} />
        </>
      ) : (
        <>
          <DecidedButton
            decision={sca.decision}
            leftIcon={circleCheckSolid}
            isLoading={isStarting}
            disabled={isBeingCalledOff}
            onPress={sca.handlePayNow}
          >
            {t('payment-transaction-sca:buttons.pay-now')}
          </DecidedButton>
          <Button
            type="secondary"
            leftIcon={circleXmarkSolid}
            isLoading={isBeingCalledOff}
            disabled={isStarting}
            onPress={sca.handleCancel}
          >
            {t('payment-transaction-sca:buttons.cancel')}
          </Button>
        </>
      )}
    </MessageModal>
  );
};

/**
 * Needs nothing from the theme, so it is created once when the module loads and not through a
 * hook.
 */
const styles = StyleSheet.create({ text: { textAlign: 'center' } });
