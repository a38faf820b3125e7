/*
 * Shows the driver's plan as one card: a large row with its name, and beneath it up to two lines
 * with what is left for AC and DC. The subscription's status and the plan's allowance type are
 * turned into two flags that both lines share. The Pressable around them takes the press, so the
 * whole card leads on and not just the row.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';

import { ballotCheck } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import {
  AllowanceTypeEnum,
  UserSubscriptionStatusEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

import { ChargingAllowance } from './ChargingAllowance';
import { MenuItem } from './MenuItem';

const { Expired, Suspended } = UserSubscriptionStatusEnum;

interface SubscriptionMenuItemProps {
  /** Null without one; missing as long as nobody knows. */
  userSubscription?: UserSubscriptionSchema | null;
  onPress: () => void;
}

/** The driver's plan and what is left of it. */
export const SubscriptionMenuItem = ({ userSubscription, onPress }: SubscriptionMenuItemProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Null and undefined both end in an empty object here. All figures are then undefined, and
  // ChargingAllowance draws nothing.
  const { plan, status, isCancelled, allowancesUsage: usage } = userSubscription ?? {};
  // An expired subscription that was cancelled doesn't count as over, so its allowance lines stay.
  // Suspended hides them whether cancelled or not.
  const isOver = status === Suspended || (status === Expired && !isCancelled);
  const allowance = {
    isChargingAllowanceSeparate: plan?.allowanceType === AllowanceTypeEnum.Separate,
    isChargingAllowanceDisabled: isOver || plan?.allowanceType === AllowanceTypeEnum.None,
  };

  // Serves as the caption beneath the name when no allowance lines follow, and as the heading
  // while the subscription is unknown.
  const title = t('subscriptionPlans:title');
  // For null the row reads "no plan" with the title beneath it. For undefined the title itself
  // moves up, and the description stays empty so that it isn't written twice.
  const none = userSubscription === null ? t('subscriptionPlans:no_subscription_plan') : title;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <MenuItem
        size="L"
        icon={ballotCheck}
        title={plan?.name ?? none}
        description={
          userSubscription === null || allowance.isChargingAllowanceDisabled ? title : undefined
        }
      />
      <ChargingAllowance
        {...allowance}
        type="AC"
        allowance={plan?.allowances?.ac}
        usage={usage?.ac}
      />
      <ChargingAllowance
        {...allowance}
        type="DC"
        allowance={plan?.allowances?.dc}
        usage={usage?.dc}
      />
    </Pressable>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    pressed: { opacity: 0.8 },
  }),
);
