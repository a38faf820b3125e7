import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { formatPaymentMethodTitle } from '@/backend/payments';
import { useGetProfileQuery } from '@/backend/profile';
import {
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { ScreenName } from '@/core/ScreenName';
import { useGetPaymentSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { useSettings } from '@/core/settings/useSettings';
import { circleUser } from '@/design_system/icons/circleUser';
import { coins } from '@/design_system/icons/coins';
import { creditCard } from '@/design_system/icons/creditCard';
import { themedStyles } from '@/design_system/theme';
import { getCreditCardImage } from '@/payments/card-pictures/getCreditCardImage';
import { useDefaultPaymentMethod } from '@/payments/payment-methods/useDefaultPaymentMethod';
import { useUserBalance } from '@/payments/wallet/useUserBalance';

import { MenuItem } from './MenuItem';
import { MenuSections } from './MenuSections';
import { SubscriptionMenuItem } from './SubscriptionMenuItem';

export const LoggedInUserMenuContent = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { operatorCountry } = useOperatorSetup();
  const { features } = useSettings();
  const { data: profile } = useGetProfileQuery();
  const { data: paymentSettings } = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  const isWithoutSubscriptions = { skip: !features?.subscriptions?.isEnabled };
  const { currentData: plans } = useGetSubscriptionPlansQuery(undefined, isWithoutSubscriptions);
  const { currentData: userSubscription } = useGetSubscriptionSettingsQuery(
    undefined,
    isWithoutSubscriptions,
  );
  const paymentMethod = useDefaultPaymentMethod();
  const balance = useUserBalance();
  const hasPaymentProcessor = !!paymentSettings?.paymentProcessor?.type;

  return (
    <View style={styles.block}>
      <MenuItem
        size="L"
        icon={circleUser}
        title={[profile?.firstName, profile?.lastName].filter(Boolean).join(' ')}
        description={profile?.email ?? undefined}
        onPress={() => navigate(ScreenName.UserStack)}
      />
      {hasPaymentProcessor && (
        <MenuItem
          size="L"
          icon={creditCard}
          externalSVG={paymentMethod && getCreditCardImage(paymentMethod.type)}
          title={
            paymentMethod ? formatPaymentMethodTitle(paymentMethod) : t('menu:no_payment_method')
          }
          description={t('menu:titles.payment_method_select')}
          onPress={() => navigate(ScreenName.PaymentsStack)}
        />
      )}
      {features?.payments?.isBalanceEnabled && (
        <MenuItem
          size="L"
          icon={coins}
          title={balance?.formattedAmount}
          description={t('wallet:title')}
          onPress={() => navigate(ScreenName.MyBalanceStack)}
        />
      )}
      {hasPaymentProcessor && !!plans?.length && (
        <SubscriptionMenuItem
          userSubscription={userSubscription}
          onPress={() => navigate(ScreenName.SubscriptionsStack)}
        />
      )}
      <MenuSections />
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ block: { gap: theme.spacingXS } }));
