import { CommonActions } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { setPaymentSessionMethod, type PaymentChoice } from '@/backend/payments';
import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store';
import { SelectBox } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AddPaymentMethodSection } from '../payment-methods/AddPaymentMethodSection';
import { PaymentMethodBox } from '../payment-methods/PaymentMethodBox';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { usePayment } from './usePayment';

export const PaymentSessionMethodsScreen = ({ route }: AppScreenProps<'PaymentSessionMethods'>) => (
  <SelectSessionPaymentMethodContainer {...route.params} />
);

/** Chooses what pays for one thing. The default method stays the same. */
export const SelectSessionPaymentMethodContainer = ({
  type = 'charge',
  paymentId,
  screenKey,
  ...where
}: NonNullable<AppParamList['PaymentSessionMethods']>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const choose = useChoose(screenKey);
  const { isLoading, isError, refetch } = usePaymentMethods();
  const payment = usePayment({ type, ...where }, { paymentId });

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
      {payment.areCardsTaken && <AddPaymentMethodSection />}
    </ScreenContainerScrollView>
  );
};

/** Hands the choice to the screen that has asked for it, or keeps it for the next charge. */
function useChoose(screenKey?: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (choice: PaymentChoice) => {
    if (screenKey) {
      const { paymentId } = choice;
      navigation.dispatch({ ...CommonActions.setParams({ paymentId }), source: screenKey });
    } else {
      dispatch(setPaymentSessionMethod(choice));
    }
    navigation.goBack();
  };
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, choices: { gap: theme.spacingXS } }),
);
