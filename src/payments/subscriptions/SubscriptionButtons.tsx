import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { hasPlan } from '@/backend/subscriptions';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button, Typography } from '@/design_system/components';
import { repeat } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import {
  UserSubscriptionStatusEnum,
  type SubscriptionPlanSchema,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

import { useDefaultPaymentMethod, usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { ActionType, type Question } from './subscriptionActions';

interface SubscriptionButtonsProps {
  plan: SubscriptionPlanSchema;
  userSubscription?: UserSubscriptionSchema | null;
  /** Why the plan could not be cancelled. */
  error?: string;
  ask: (question: Question) => void;
}

/** What the driver can do about a plan: his own, or one that he could have. */
export const SubscriptionButtons = ({
  plan,
  userSubscription,
  error,
  ask,
}: SubscriptionButtonsProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { hasPaymentMethod } = usePaymentMethods();

  if (!userSubscription) {
    return (
      <PayingButton
        onPress={() =>
          hasPaymentMethod
            ? ask({ type: ActionType.Activate, plan })
            : navigate(ScreenName.AddPaymentMethod)
        }
      >
        {hasPaymentMethod ? t('subscriptionPlans:activate_subscription') : t('payment_methods:add')}
      </PayingButton>
    );
  }
  if (!hasPlan(userSubscription, plan.id)) {
    return (
      <PayingButton leftIcon={repeat} onPress={() => ask({ type: ActionType.Switch, plan })}>
        {t('subscriptionPlans:switch_plan')}
      </PayingButton>
    );
  }

  switch (userSubscription.status) {
    case UserSubscriptionStatusEnum.Expired:
    case UserSubscriptionStatusEnum.Cancelled: {
      const isExpired = userSubscription.status === UserSubscriptionStatusEnum.Expired;
      const type = isExpired ? ActionType.Activate : ActionType.ReNew;
      return (
        <PayingButton onPress={() => ask({ type, plan })}>
          {t('subscriptionPlans:reactivate')}
        </PayingButton>
      );
    }
    case UserSubscriptionStatusEnum.Active:
      if (error) {
        return (
          <Alert type="danger" title={t('subscriptionPlans:payment_failed')} message={error} />
        );
      }
      if (userSubscription.hasFailedPayment) return null;
      return (
        <Button type="secondary" onPress={() => ask({ type: ActionType.Cancel, plan })}>
          {t('subscriptionPlans:cancel_subscription')}
        </Button>
      );
    default:
      return null;
  }
};

/** A button that will cost the driver money, with the word on what pays. */
const PayingButton = (props: React.ComponentProps<typeof Button>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <Typography type="bodySmall">
        {useDefaultPaymentMethod()
          ? t('subscriptionPlans:activate_texts.has_payment_method')
          : t('subscriptionPlans:activate_texts.no_payment_method')}
      </Typography>
      <Button {...props} />
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ group: { gap: theme.spacingXS } }));
