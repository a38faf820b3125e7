/*
 * Shows one row for the method that pays, with a button that calls onChange. While the payment
 * methods load or have failed, the row carries a DecidedButton in place of the details, fed by the
 * decision from usePaymentMethods. After that the details come from the payment prop, which the
 * caller has to supply.
 */
import { useTranslation } from 'react-i18next';

import { Button, Item } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { DecidedButton } from '@/shared/DecidedButton';

import { getCreditCardImage } from '../card-pictures/getCreditCardImage';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import type { Payment } from './usePayment';

interface ChosenPaymentMethodProps {
  payment: Payment;
  disabled?: boolean;
  onChange: () => void;
}

/** What pays, and the way to another choice, or to a first card. */
export const ChosenPaymentMethod = ({ payment, disabled, onChange }: ChosenPaymentMethodProps) => {
  const { t } = useTranslation();
  const { decision } = usePaymentMethods();
  // Both hooks stand above this early return, since React needs the same hooks in the same order
  // at each render.
  if (decision.isLoading || decision.isError) {
    return (
      <Item
        size="L"
        title={t('payment_methods:payment-method')}
        rightElement={
          <DecidedButton type="text" size="M" decision={decision} onPress={onChange}>
            {t('session:start.button-change-payment-method')}
          </DecidedButton>
        }
      />
    );
  }

  const { paymentId, paymentMethodTitle, paymentType, offered, isBalance } = payment;
  // An empty balance is no choice. With balanceAmount 0, no paymentId and nothing offered,
  // hasChoice is false: the button then asks to add a method, and shows only where cards are
  // taken.
  const isBalanceChosen = isBalance && payment.isBalanceOffered && payment.balanceAmount > 0;
  // A paymentId counts although offered is empty, so that a method which pays but isn't offered
  // can still be changed.
  const hasChoice = !!offered.length || !!paymentId || isBalanceChosen;
  const hint = isBalance
    ? t('session:start.payment-method-balance-label')
    : t('session:start.payment-method-label');

  return (
    <Item
      size="L"
      {...(hasChoice || isBalance
        ? {
            // Nothing is chosen while several could pay and none is the default.
            hint: paymentMethodTitle && hint,
            title: paymentMethodTitle || t('payment_methods:payment-method'),
            leftElement: getCreditCardImage(paymentType),
          }
        : { description: t('payment_methods:no-cards') })}
      rightElement={
        (hasChoice || payment.areCardsTaken) && (
          <Button
            type={hasChoice ? 'text' : 'primary'}
            size="M"
            rightIcon={rtlChevronIcon}
            disabled={disabled}
            onPress={onChange}
          >
            {hasChoice ? t('session:start.button-change-payment-method') : t('payment_methods:add')}
          </Button>
        )
      }
    />
  );
};
