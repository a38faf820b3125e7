/*
 * Draws the menu of a signed-in driver: large rows for the profile, payment method, balance and
 * plan, then the plain sections. The settings decide which rows exist, and queries fill in their
 * values, so a row can stand there before its value is known. The plan row needs both a payment
 * processor and a chance that there are plans, and where it leads depends on what is known of the
 * driver's subscription.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { formatPaymentMethodTitle } from '@/backend/payments';
import { useGetProfileQuery } from '@/backend/profile';
import {
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { onlyCurrentData, onlyData } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { circleUser, coins, creditCard } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { getCreditCardImage } from '@/payments/card-pictures/getCreditCardImage';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import { useUserBalance } from '@/payments/wallet/useUserBalance';
import { holdCardNumber } from '@/shared/numbers/numbers';

import { MenuItem } from './MenuItem';
import { MenuSections } from './MenuSections';
import { SubscriptionMenuItem } from './SubscriptionMenuItem';

export const LoggedInUserMenuContent = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { features } = useSettings();
  const { data: profile } = useGetProfileQuery(undefined, { selectFromResult: onlyData });
  // Settings that haven't arrived count as disabled, so neither subscription query is sent until
  // the feature is known to be on.
  const hasSubscriptions = !!features?.subscriptions?.isEnabled;
  const skip = !hasSubscriptions;
  // Undefined and an empty list differ below: undefined !== 0 keeps the row while the plans are
  // unknown, whereas a length of 0 removes it unless the driver has a subscription.
  const { currentData: plans } = useGetSubscriptionPlansQuery(undefined, {
    skip,
    selectFromResult: onlyCurrentData,
  });
  // Three states matter here: an object is a subscription, null means there is none, and undefined
  // means not known yet. Only null sends the press to the list of plans, so the two empty values
  // mustn't be merged.
  const { currentData: userSubscription } = useGetSubscriptionSettingsQuery(undefined, {
    skip,
    selectFromResult: onlyCurrentData,
  });
  // As long as nobody knows: a row that came later would push the others away beneath the finger.
  const mayHavePlans = hasSubscriptions && (!!userSubscription || plans?.length !== 0);
  // Without a default method, the title says that there is none only once paymentMethods has a
  // value. An empty list is truthy and shows that text, while undefined leaves the title out.
  const { paymentMethods, defaultPayment, currentPaymentProcessor } = usePaymentMethods();
  // Governs two rows, the payment method and the plan: without a processor neither is drawn, even
  // if the driver has a subscription.
  const hasPaymentProcessor = !!currentPaymentProcessor;
  // May be missing; the row then stands without an amount, since its presence depends on the
  // settings alone.
  const balance = useUserBalance();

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
          externalSVG={defaultPayment && getCreditCardImage(defaultPayment.type)}
          title={
            defaultPayment
              ? holdCardNumber(formatPaymentMethodTitle(defaultPayment))
              : paymentMethods && t('menu:no_payment_method')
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
      {hasPaymentProcessor && mayHavePlans && (
        <SubscriptionMenuItem
          userSubscription={userSubscription}
          onPress={() =>
            navigate(
              ScreenName.SubscriptionsStack,
              // Alone, so that the way back leads here: who has bought it in the list had that beneath it.
              // As long as nobody knows whether he has one, that screen waits, and leads to the list.
              userSubscription === null
                ? undefined
                : { state: { routes: [{ name: ScreenName.CurrentSubscription }] } },
            )
          }
        />
      )}
      <MenuSections />
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ block: { gap: theme.spacingXS } }));
