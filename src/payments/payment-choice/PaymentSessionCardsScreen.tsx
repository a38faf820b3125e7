import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import {
  isSelectedPaymentMethodCard,
  selectPaymentSessionMethodUsed,
  setPaymentSessionMethod,
} from '@/backend/payments';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AddPaymentMethodButton } from '../payment-methods/AddPaymentMethodSection';
import { PaymentMethodBox } from '../payment-methods/PaymentMethodBox';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';

/** Chooses a card after the balance was used up. */
export const PaymentSessionCardsScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const choice = useAppSelector(selectPaymentSessionMethodUsed);
  const { paymentMethods, defaultPayment, isLoading, isError, refetch } = usePaymentMethods();
  const cards = paymentMethods?.filter(({ type }) => isSelectedPaymentMethodCard(type));
  const chosenId = choice.isBalance ? defaultPayment?.id : choice.paymentId;

  const choose = (paymentId: number) => {
    dispatch(setPaymentSessionMethod({ paymentId }));
    goBack();
  };

  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={styles.content}
    >
      {cards?.length ? (
        <View role="radiogroup" style={styles.choices}>
          {cards.map((method) => (
            <PaymentMethodBox
              key={method.id}
              method={method}
              checked={method.id === chosenId}
              onPress={() => choose(method.id)}
            />
          ))}
        </View>
      ) : (
        <Alert title={t('payment_methods:no-cards')} />
      )}
      <AddPaymentMethodButton />
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, choices: { gap: theme.spacingXS } }),
);
