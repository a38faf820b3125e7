/*
 * Lists what may pay for one thing as a radio group and marks what pays now. The route's params
 * say what is to be paid; usePayment turns them and an earlier choice into the list and the mark.
 * A press hands the new choice to useChoose and goes back. Where cards are taken, a section for
 * adding one follows the list.
 */
import { useNavigationState } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { PaymentChoice } from '@/backend/payments';
import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { SelectBox } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AddPaymentMethodSection } from '../payment-methods/AddPaymentMethodSection';
import { PaymentMethodBox } from '../payment-methods/PaymentMethodBox';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { useChoose } from './useChoose';
import { usePayment } from './usePayment';

/**
 * The route can be opened without params. Spreading undefined gives no props, and type then falls
 * back to 'charge'.
 */
type Params = NonNullable<AppParamList['PaymentSessionMethods']>;

export const PaymentSessionMethodsScreen = ({ route }: AppScreenProps<'PaymentSessionMethods'>) => (
  <SelectSessionPaymentMethodContainer {...route.params} />
);

/** Chooses what pays for one thing. The default method stays the same. */
export const SelectSessionPaymentMethodContainer = ({
  type = 'charge',
  paymentId,
  screenKey,
  ...where
}: Params) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { goBack } = useAppNavigation();
  // With a screenKey the choice goes into that route's params. The session's method in the store
  // changes only for the type 'charge', so a choice for a tag leaves the next charge alone.
  const keep = useChoose({ type, screenKey });
  const ownId = useOwnChoice(screenKey);
  const { isLoading, isError, refetch } = usePaymentMethods();
  // An id found on the owner's route wins over the one passed at opening, because it was chosen
  // later. Opened with 41 and with 77 on the owner since, the screen marks 77.
  const payment = usePayment({ type, ...where }, { paymentId: ownId ?? paymentId });
  const choose = (choice: PaymentChoice) => {
    // The choice is written before going back, so that the screen below already has it when it
    // shows again.
    keep(choice);
    goBack();
  };

  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={styles.content}
    >
      <View role="radiogroup" style={styles.choices}>
        {payment.offered.map((method) => (
          <PaymentMethodBox
            key={method.id}
            method={method}
            checked={payment.paymentId === method.id}
            onPress={() => choose({ paymentId: method.id })}
          />
        ))}
        {payment.isBalanceOffered && (
          <SelectBox
            icon={coins}
            title={`${t('wallet:balance-label')} ${payment.formattedBalanceAmount}`}
            checked={payment.isBalance}
            onPress={() => choose({ isBalance: true })}
          />
        )}
      </View>
      {payment.areCardsTaken && <AddPaymentMethodSection type={type} screenKey={screenKey} />}
    </ScreenContainerScrollView>
  );
};

/** What he has chosen since for what that screen is about, by adding a card. */
const useOwnChoice = (screenKey?: string) =>
  useNavigationState(({ routes }) => {
    // Searches the routes of the navigator that holds this screen. Without a screenKey none
    // matches, and the paymentId passed at opening stands.
    const owner = routes.find(({ key }) => key === screenKey);
    return (owner?.params as Params | undefined)?.paymentId;
  });

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, choices: { gap: theme.spacingXS } }),
);
