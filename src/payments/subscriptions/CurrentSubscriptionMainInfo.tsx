/*
 * Turns one subscription into rows: status, fee, amount due and end date. The status comes from
 * getToldStatus, and both the fee row and the label of the end date depend on it, so they can't
 * disagree with the status that is shown. The plain rows go through one small component, while the
 * amount due gets its own, which also looks up what pays. Nothing is kept in state here, so the
 * rows follow the subscription passed in.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { getToldStatus } from '@/backend/subscriptions';
import { Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import {
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { Figure, Figures } from '@/shared/Figures';
import { useCurrency } from '@/shared/prices/useCurrency';

import { getCreditCardImage } from '../card-pictures/getCreditCardImage';
import { usePlanPrice } from './usePlanPrice';
import { useStatusLook } from './useStatusLook';
import { useSubscriptionPayment } from './useSubscriptionPayment';

const { Active, Cancelled, Expired } = UserSubscriptionStatusEnum;

interface CurrentSubscriptionMainInfoProps {
  userSubscription: UserSubscriptionSchema;
  /** With what is due, if anything is. */
  showPaymentMethod: boolean;
}

/** How the driver's plan stands, what he owes, and when he pays next. */
export const CurrentSubscriptionMainInfo = ({
  userSubscription,
  showPaymentMethod,
}: CurrentSubscriptionMainInfoProps) => {
  const { plan, fees, endDate } = userSubscription;
  const status = getToldStatus(userSubscription);
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const formatPrice = usePlanPrice(plan);
  const { icon, color } = useStatusLook(userSubscription);
  // The hook sits inside the condition but still runs at each render, since nothing returns before
  // it. Any further hook must go above this line. Without a known currency the whole block stays
  // away, not just the prices.
  if (!useCurrency(plan.currencyId)) return null;

  // The fee row needs a prepaid plan that is active and has a price. The double negation makes
  // this a real boolean: a bare 0 would otherwise reach the JSX, and React Native can't draw a
  // number outside a text element.
  const hasFee = plan.type === SubscriptionTypeEnum.PrePaid && status === Active && !!plan.price;
  // Shown further down on two conditions: the caller asks for the payment method, and the amount
  // is above zero. A due amount of 0 gives no row.
  const { due } = fees.totalAmount;
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <Fact
        title={t('subscriptionPlans:current.status')}
        icon={<Icon size="M" icon={icon} iconColor={color} />}
        value={t(`subscriptionPlans:statuses.${status}`)}
        valueStyle={{ color, textTransform: 'uppercase' }}
      />
      {hasFee && (
        <Fact
          title={t('subscriptionPlans:current.fee')}
          icon={<Icon size="M" icon={coins} />}
          value={`${formatPrice(plan.price)} / ${t(`subscriptionPlans:renewal_${plan.renewalCycle}`)}`}
        />
      )}
      {showPaymentMethod && due > 0 && <AmountDue amount={formatPrice(due)} />}
      <Fact
        title={
          status === Cancelled || status === Expired
            ? t('subscriptionPlans:end_date_label.cancelled')
            : t('subscriptionPlans:end_date_label.active')
        }
        value={formatDate(endDate)}
      />
    </ItemsGroup>
  );
};

interface FactProps {
  title: string;
  icon?: ReactElement;
  value: string;
  valueStyle?: StyleProp<TextStyle>;
}

/**
 * One row of title and bold value. The style is for the value alone, which is how the status gets
 * its colour without touching the title.
 */
const Fact = ({ title, icon, value, valueStyle }: FactProps) => (
  <Item
    sharpBorder
    leftElement={icon}
    title={title}
    rightElement={
      <Typography bold style={valueStyle}>
        {value}
      </Typography>
    }
  />
);

/** Beside what pays, a longer amount would be parted from its currency. */
const LONGEST_SIDE_BY_SIDE = '19.90 EUR'.length;

/**
 * A component of its own so that the payment lookup runs only when there is an amount to show.
 * Called in the parent, the hook would run for every subscription.
 */
const AmountDue = ({ amount }: { amount: string }) => {
  const { t } = useTranslation();
  const { paymentType, paymentMethodTitle } = useSubscriptionPayment();
  // The limit is nine characters. "19.90 EUR" has nine and stays beside the payment method,
  // "119.90 EUR" has ten and makes both figures ask for a whole line. For a short amount this is
  // false, and spreading false adds no props.
  const place = amount.length > LONGEST_SIDE_BY_SIDE && { style: styles.wholeLine };
  return (
    <Figures>
      <Figure
        leftElement={<Icon size="M" icon={coins} />}
        title={amount}
        description={t('subscriptionPlans:amount_due')}
        {...place}
      />
      <Figure
        leftElement={<Icon size="M" externalSVG={getCreditCardImage(paymentType)} />}
        title={paymentMethodTitle}
        description={t('payment_methods:payment-method')}
        {...place}
      />
    </Figures>
  );
};

const styles = StyleSheet.create({ wholeLine: { flexBasis: '100%' } });
