/*
 * Lists the fees gathered so far under a post-paid plan, with a link to the sessions behind the
 * charging fees. For any other type of plan it renders nothing, so the caller can place it without
 * checking. The two base fees appear when they are above zero, while the charging fees have a row
 * even at zero, so the list is never empty.
 */
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { SubscriptionTypeEnum, type UserSubscriptionSchema } from '@/platform/backend-client';
import { ChevronLink } from '@/shared/ChevronLink';

import { usePlanPrice } from './usePlanPrice';

/** What has come together for the next bill. */
export const PostPaidFees = ({
  userSubscription: { plan, fees },
}: {
  userSubscription: UserSubscriptionSchema;
}) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const formatPrice = usePlanPrice(plan);
  // Must stay below the hooks, which have to run in the same order at each render.
  if (plan.type !== SubscriptionTypeEnum.PostPaid) return null;

  // With a shared base fee of 5 and a personal one of 0, the first stays and the second is
  // dropped, which makes two rows with the charging fees.
  const baseFees = [
    { title: t('subscriptionPlans:shared_base_fee_label'), fee: fees.baseFeeAmount },
    {
      title: t('subscriptionPlans:personal_base_fee_label'),
      fee: fees.personalChargePointFeeAmount,
    },
  ].filter(({ fee }) => fee.total > 0);
  const chargingFees = { title: t('subscriptionPlans:charging_fees'), fee: fees.chargingFeeAmount };

  // The threshold goes through Number before the comparison. A missing one becomes NaN or 0,
  // neither is above 0, and the text without a threshold is used.
  return (
    <>
      <ItemsGroup rowGap={theme.spacingItemsGroup}>
        <Item
          size="L"
          sharpBorder
          reverseTitle
          leftElement={<Icon size="M" icon={coins} />}
          title={t('subscriptionPlans:fees_label')}
          description={
            Number(plan.usageThreshold) > 0
              ? t('subscriptionPlans:fees_text_treshold', {
                  formattedThreshold: formatPrice(plan.usageThreshold),
                })
              : t('subscriptionPlans:fees_text')
          }
        />
        {[...baseFees, chargingFees].map(({ title, fee }) => (
          <Item
            key={title}
            sharpBorder
            title={title}
            rightElement={<Typography bold>{formatPrice(fee.total)}</Typography>}
          />
        ))}
      </ItemsGroup>
      <ChevronLink
        title={t('subscriptionPlans:view_charging_fees')}
        onPress={() => navigate(ScreenName.ChargingFees)}
      />
    </>
  );
};
