import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import {
  PaymentStoreTypes,
  setPaymentSessionMethod,
  setRfIdPaymentMethod,
  type PaymentChoice,
} from '@/backend/payments';
import { usePaymentMethodAllowed } from './usePaymentMethodAllowed';
import { useSessionPaymentMethod } from './useSessionPaymentMethod';
import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useSettings } from '@/core/settings/useSettings';
import { useAppDispatch } from '@/core/store';
import { SelectBox } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AddPaymentMethodSection } from '../payment-methods/AddPaymentMethodSection';
import { PaymentMethodBox } from '../payment-methods/PaymentMethodBox';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { canBeChosen } from './canBeChosen';

export const PaymentSessionMethodsScreen = ({ route }: AppScreenProps<'PaymentSessionMethods'>) => (
  <SelectSessionPaymentMethodContainer {...route.params} />
);

/** Chooses what pays for the next session or for an RFID card. The default method stays the same. */
export const SelectSessionPaymentMethodContainer = ({
  skipBalance,
  corporateId,
  type,
  evseId,
  isCrossOperator,
}: NonNullable<AppParamList['PaymentSessionMethods']>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { features } = useSettings();
  const isPaymentMethodAllowed = usePaymentMethodAllowed();
  const { paymentMethods, isLoading, isError, refetch } = usePaymentMethods();
  const current = useSessionPaymentMethod({ skipBalance, corporateId, type });

  const isSubscriptionsEnabled = features?.subscriptions?.isEnabled;
  const situation = { isCrossOperator, isPaymentMethodAllowed, isSubscriptionsEnabled, evseId };
  const offered = paymentMethods?.filter((method) => canBeChosen(method, situation));
  const isBalanceOffered = !skipBalance && !isCrossOperator && features?.payments?.isBalanceEnabled;

  const choose = (choice: PaymentChoice) => {
    const isForCard = type === PaymentStoreTypes.RFID;
    dispatch(isForCard ? setRfIdPaymentMethod(choice) : setPaymentSessionMethod(choice));
    goBack();
  };

  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
      style={styles.content}
    >
      <View role="radiogroup" style={styles.choices}>
        {offered?.map((method) => (
          <PaymentMethodBox
            key={method.id}
            method={method}
            checked={!current.isBalance && current.paymentId === method.id}
            onPress={() => choose({ paymentId: method.id })}
          />
        ))}
        {isBalanceOffered && (
          <SelectBox
            icon={coins}
            title={`${t('wallet:balance-label')} ${current.formattedBalanceAmount}`}
            checked={current.isBalance}
            onPress={() => choose({ isBalance: true })}
          />
        )}
      </View>
      <AddPaymentMethodSection />
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ content: { gap: theme.spacingS }, choices: { gap: theme.spacingXS } }),
);
