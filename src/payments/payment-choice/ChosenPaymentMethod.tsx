import { useTranslation } from 'react-i18next';

import type { SessionMethod } from './getSessionMethod';
import { Button, Item } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';

import { getCreditCardImage } from '../card-pictures/getCreditCardImage';

interface ChosenPaymentMethodProps {
  hint: string;
  /** Absent where nothing can pay. */
  method?: SessionMethod;
  /** Without one the driver has to add a method first. */
  hasChoice?: boolean;
  disabled?: boolean;
  onChange: () => void;
}

/** What pays, and the way to another choice. */
export const ChosenPaymentMethod = ({
  hint,
  method,
  hasChoice = !!method,
  disabled,
  onChange,
}: ChosenPaymentMethodProps) => {
  const { t } = useTranslation();
  return (
    <Item
      size="L"
      {...(method
        ? {
            // Nothing is chosen while several could pay and none is the default.
            hint: method.paymentMethodTitle && hint,
            title: method.paymentMethodTitle || t('session:summary.payment-method'),
            leftElement: getCreditCardImage(method.paymentType),
          }
        : { description: t('payment_methods:no-cards') })}
      rightElement={
        <Button
          type={hasChoice ? 'text' : 'primary'}
          size="M"
          rightIcon={rtlChevronIcon}
          disabled={disabled}
          onPress={onChange}
        >
          {hasChoice ? t('session:start.button-change-payment-method') : t('payment_methods:add')}
        </Button>
      }
    />
  );
};
