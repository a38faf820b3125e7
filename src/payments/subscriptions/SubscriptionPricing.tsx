/*
 * Turns a plan into the rows of a price table. Each entry is either a row or a falsy value when it
 * doesn't apply, and the falsy ones are dropped at the end, so the order in the array is the order
 * on the screen. A prepaid plan gets at most the allowance rows; the fees and the renewal cycle
 * are for post-paid plans.
 */
import { useTranslation } from 'react-i18next';

import { TableList } from '@/design_system/components';
import {
  AllowanceTypeEnum,
  PostPaidSessionsAccumulationEnum,
  SubscriptionTypeEnum,
  type SubscriptionPlanSchema,
} from '@/platform/backend-client';
import { writeAllowance } from '@/shared/numbers/numbers';

import { usePlanPrice } from './usePlanPrice';

interface SubscriptionPricingProps {
  plan: SubscriptionPlanSchema;
  isOwn: boolean;
}

/** What a plan costs and gives. What is left of the driver's own allowance stands on its page. */
export const SubscriptionPricing = ({ plan, isOwn }: SubscriptionPricingProps) => {
  const { t } = useTranslation();
  const formatPrice = usePlanPrice(plan);
  const isPostPaid = plan.type === SubscriptionTypeEnum.PostPaid;
  // Separate allowances get a row for AC and one for DC. Otherwise the ac field is read as the one
  // allowance and its title has no suffix; a dc value is then ignored.
  const isSeparate = plan.allowanceType === AllowanceTypeEnum.Separate;
  const hasAllowance = !isOwn && plan.allowanceType !== AllowanceTypeEnum.None;
  const isAtHome = plan.postPaidSessionsAccumulation === PostPaidSessionsAccumulationEnum.Personal;

  const allowance = t('subscriptionPlans:allowance_title');

  // A missing fee and a missing allowance are treated differently: a post-paid plan without a
  // price keeps its row with an empty text, while an allowance that isn't there has no row. The
  // last row has a header and no text.
  const rows = [
    isPostPaid && {
      header: t('subscriptionPlans:base_fee_label'),
      text: plan.price ? formatPrice(plan.price) : '',
    },
    isPostPaid && {
      header: t('subscriptionPlans:fee_per_charge_point'),
      text: plan.feePerEachPersonalChargePoint
        ? formatPrice(plan.feePerEachPersonalChargePoint)
        : '',
    },
    hasAllowance &&
      !!plan.allowances?.ac && {
        header: isSeparate ? `${allowance} AC` : allowance,
        text: writeAllowance(plan.allowances.ac),
      },
    hasAllowance &&
      isSeparate &&
      !!plan.allowances?.dc && {
        header: `${allowance} DC`,
        text: writeAllowance(plan.allowances.dc),
      },
    isPostPaid && {
      header: t('subscriptionPlans:renewal_cycle_title'),
      text: t(`subscriptionPlans:renewal_cycle_${plan.renewalCycle}`),
    },
    isPostPaid && {
      header: `+ ${
        isAtHome
          ? t('subscriptionPlans:home_charging_fees')
          : t('subscriptionPlans:home_and_public_charging_fees')
      }`,
    },
  ];
  return <TableList rows={rows.filter((row) => !!row)} />;
};
