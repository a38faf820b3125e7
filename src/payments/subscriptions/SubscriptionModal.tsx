/*
 * Draws the dialog that useSubscriptionModal describes and keeps no state of its own. It has two
 * shapes. For an action on a plan it asks for a yes or no; for a failed payment it offers to pay
 * or authenticate, to choose another card or to cancel the payment. The handlers all come from the
 * hook, so this code decides which buttons are there, what they say and when they are blocked.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Button, Icon, Item, Typography } from '@/design_system/components';
import { ballotCheck, circleXmarkSolid } from '@/design_system/icons';
import { ConfirmButton } from '@/shared/ConfirmButton';
import { MessageModal } from '@/shared/MessageModal';

import { ActionType } from './subscriptionActions';
import type { useSubscriptionModal } from './useSubscriptionModal';

/**
 * Taken from the hook's return type, so the two can't drift apart. Without its empty case, since
 * the caller draws the dialog only when there is one.
 */
type SubscriptionModalProps = NonNullable<ReturnType<typeof useSubscriptionModal>['modal']>;

/** Asks before money moves, or says that it didn't. */
export const SubscriptionModal = ({
  type,
  title,
  message,
  offer,
  amountDue,
  isUnderWay,
  isScaRequired,
  decision,
  loading,
  loadingCancelSCA,
  onConfirm,
  onChangePayment,
  onClose,
  onCancelPayment,
}: SubscriptionModalProps) => {
  const { t } = useTranslation();
  // The two kinds of loading stay separate as well: the button that was pressed shows its own, and
  // the other is disabled meanwhile, so paying and cancelling can't run at once.
  const isBusy = loading || loadingCancelSCA;
  const isAboutFailure = type === ActionType.Failed;

  // Three outcomes: confirm for an action on a plan, authenticate for a failed payment that needs
  // it, and pay now for any other failed payment.
  const getConfirmLabel = () => {
    if (!isAboutFailure) return t('subscriptionPlans:alerts.confirm');
    return isScaRequired ? t('pay-for-session:authenticate') : t('pay-for-session:pay-now');
  };

  // While a confirmation is loading the dialog gets no close handler. The terms join all that the
  // driver agrees to into one string, so an amount that goes from 10 to 12 changes the terms even
  // if the label stays the same. Missing parts leave an empty place between the commas.
  return (
    <MessageModal
      // A quick second press on one question is no answer to the next.
      key={type}
      isVisible
      type={isAboutFailure && !isUnderWay ? 'danger' : undefined}
      title={title}
      message={message}
      onClose={loading ? undefined : onClose}
    >
      {offer && (
        <Item
          size="L"
          reverseTitle
          leftElement={<Icon icon={ballotCheck} />}
          title={offer.name}
          description={offer.price}
        />
      )}
      {isScaRequired && (
        <>
          <Typography type="h1" style={styles.text}>
            {t('pay-for-session:sca-title')}
          </Typography>
          <Typography style={styles.text}>{t('pay-for-subscription:sca-description')}</Typography>
        </>
      )}
      {!!amountDue && (
        <Typography bold style={styles.text}>
          {`${t('subscriptionPlans:amount_due')} ${amountDue}`}
        </Typography>
      )}
      {isUnderWay ? (
        <Button onPress={onClose}>{t('subscriptionPlans:ok-button')}</Button>
      ) : (
        <ConfirmButton
          terms={[message, offer?.price, amountDue, getConfirmLabel()].join()}
          decision={decision}
          isLoading={loading}
          disabled={loadingCancelSCA}
          onPress={onConfirm}
        >
          {getConfirmLabel()}
        </ConfirmButton>
      )}
      {!isAboutFailure && (
        <Button type="secondary" leftIcon={circleXmarkSolid} disabled={isBusy} onPress={onClose}>
          {t('subscriptionPlans:alerts.cancel')}
        </Button>
      )}
      {isAboutFailure && !isScaRequired && !isUnderWay && (
        <Button type="secondary" disabled={isBusy} onPress={onChangePayment}>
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
