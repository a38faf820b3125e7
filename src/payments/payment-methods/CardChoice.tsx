import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { isSelectedPaymentMethodCard, type PaymentChoice } from '@/backend/payments';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AddPaymentMethodButton } from './AddPaymentMethodSection';
import { PaymentMethodBox } from './PaymentMethodBox';
import { usePaymentMethods } from './usePaymentMethods';

interface CardChoiceProps {
  chosenId: PaymentChoice['paymentId'];
  onChoose: (id: number) => void;
}

/** A screen of the driver's cards. What else he pays with stands elsewhere. */
export const CardChoice = ({ chosenId, onChoose }: CardChoiceProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { paymentMethods, isLoading, isError, refetch } = usePaymentMethods();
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
              checked={card.id === chosenId}
              onPress={() => onChoose(card.id)}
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
