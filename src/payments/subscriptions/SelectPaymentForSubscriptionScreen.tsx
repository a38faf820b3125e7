import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { isSelectedPaymentMethodCard } from '@/backend/payments';
import { setPaymentMethodIdForSubscription } from '@/backend/subscriptions';
import { useAppDispatch } from '@/core/store';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared';

import { AddPaymentMethodSection } from '../payment-methods/AddPaymentMethodSection';
import { PaymentMethodBox } from '../payment-methods/PaymentMethodBox';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { useSubscriptionPayment } from './useSubscriptionPayment';

/** Chooses the card that pays next for the plan. The default method stays the same. */
export const SelectPaymentForSubscriptionScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { paymentMethods, isLoading, isError, refetch } = usePaymentMethods();
  const { payingMethod } = useSubscriptionPayment();
  const cards = paymentMethods?.filter(({ type }) => isSelectedPaymentMethodCard(type));
  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={styles.content}
    >
      {cards?.length ? (
        <View role="radiogroup" style={styles.choices}>
          {cards.map((card) => (
            <PaymentMethodBox
              key={card.id}
              method={card}
              checked={card.id === payingMethod?.id}
              onPress={() => dispatch(setPaymentMethodIdForSubscription(card.id))}
            />
          ))}
        </View>
      ) : (
        <Alert title={t('payment_methods:no-cards')} />
      )}
      <AddPaymentMethodSection />
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, choices: { gap: theme.spacingXS } }),
);
