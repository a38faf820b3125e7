/*
 * Turns amounts and whole plans into price texts. usePlanPrices looks up a plan's currency and
 * formats an amount in it; usePlanPrice ties that to one plan, and usePriceLine uses it to sum up
 * what a plan costs.
 */
import { useTranslation } from 'react-i18next';

import { onlyData } from '@/core/api';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import {
  PostPaidSessionsAccumulationEnum,
  SubscriptionTypeEnum,
  type SubscriptionPlanSchema,
} from '@/platform/backend-client';
import { getCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/**
 * Undefined is allowed so that hooks can be called before a plan is known.
 */
type InCurrency = Pick<SubscriptionPlanSchema, 'currencyId'> | undefined;

/** Writes amounts in the currency of any plan. */
export function usePlanPrices() {
  const { formatFieldPrice } = usePriceFieldsFormatter();
  // The caller renders again only when what onlyData selects has changed.
  const { data: currencies } = useGetCurrencyQuery(undefined, { selectFromResult: onlyData });
  return (amount: number | null | undefined, plan: InCurrency) =>
    formatFieldPrice(amount, getCurrency(plan?.currencyId, currencies));
}

/** The same for one plan. */
export function usePlanPrice(plan: InCurrency) {
  const formatPrice = usePlanPrices();
  return (amount: number | null | undefined) => formatPrice(amount, plan);
}

/** Gives a plan's price in short: what the driver pays at least, or for what he pays. */
export function usePriceLine() {
  const { t } = useTranslation();
  const formatPrice = usePlanPrices();
  return (plan: SubscriptionPlanSchema) => {
    // A missing price is written as 0. The cycle becomes part of the translation key, so each
    // possible cycle needs its own renewal_ text.
    const fee = `${formatPrice(plan.price ?? 0, plan)} / ${t(`subscriptionPlans:renewal_${plan.renewalCycle}`)}`;
    if (plan.type === SubscriptionTypeEnum.PrePaid) return fee;
    // Only post-paid plans get here. A price of 0 and a missing one both go on to the switch,
    // which names what is charged for instead of an amount.
    if (plan.price) {
      const fees = plan.feePerEachPersonalChargePoint
        ? t('subscriptionPlans:home_charger_and_fees')
        : t('subscriptionPlans:plus_charging_fees');
      // Joined without a separator, so any space between the two has to come from the translation.
      return fee + fees;
    }
    switch (plan.postPaidSessionsAccumulation) {
      case PostPaidSessionsAccumulationEnum.PersonalCommercial:
        return t('subscriptionPlans:home_and_public_charging_fees');
      case PostPaidSessionsAccumulationEnum.Personal:
        return t('subscriptionPlans:home_charging_fees');
      default:
        return t('subscriptionPlans:fees_label');
    }
  };
}
