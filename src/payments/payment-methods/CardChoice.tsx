/*
 * Filters the cards out of the driver's payment methods, shows them as a radio group and hands the
 * tapped one to `useChoose` under the given `type`. The same `type` goes to the button for a new
 * card. No selection is kept here: the mark follows from `chosen` and the loaded list.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { findChosen, isSelectedPaymentMethodCard } from '@/backend/payments';
import type { ChosenFor, ChosenMethod } from '@/core/navigation/AppScreenProps';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { useChoose } from '../payment-choice/useChoose';
import { AddPaymentMethodButton } from './AddPaymentMethodSection';
import { PaymentMethodBox } from './PaymentMethodBox';
import { usePaymentMethods } from './usePaymentMethods';

interface CardChoiceProps {
  type: ChosenFor['type'];
  chosen: ChosenMethod;
  /**
   * Called as soon as `choose` has returned, without waiting for anything it may have started.
   */
  onChosen?: () => void;
}

/** A screen of the driver's cards. What else he pays with stands elsewhere. */
export const CardChoice = ({ type, chosen, onChosen }: CardChoiceProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const choose = useChoose({ type });
  const { paymentMethods, isLoading, isError, refetch } = usePaymentMethods();
  const cards = paymentMethods?.filter((method) => isSelectedPaymentMethodCard(method.type)) ?? [];
  // The boxes below compare by identity, so this has to be an element of `cards` itself; an equal
  // copy would leave every box unchecked.
  const chosenCard = findChosen(cards, chosen);
  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={styles.content}
    >
      {cards.length ? (
        <View role="radiogroup" style={styles.choices}>
          {cards.map((card) => (
            <PaymentMethodBox
              key={card.id}
              method={card}
              checked={card === chosenCard}
              onPress={() => {
                // The choice goes first, so that it has been handed over before `onChosen` lets
                // the caller react, for instance by leaving the screen.
                choose({ paymentId: card.id });
                onChosen?.();
              }}
            />
          ))}
        </View>
      ) : (
        <Alert title={t('payment_methods:no-cards')} />
      )}
      <AddPaymentMethodButton type={type} />
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, choices: { gap: theme.spacingXS } }),
);
