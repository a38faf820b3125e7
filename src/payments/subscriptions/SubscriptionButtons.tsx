/*
 * Picks the one button that fits a plan, from the plan's id and the driver's present subscription.
 * A press doesn't carry out the action: it hands a question with the type and the plan to the
 * caller through ask. The exception is a driver with neither a plan nor a payment method, who is
 * sent to add one. Buttons that lead to a payment share a wrapper that adds a line on what pays.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button, Typography, type ButtonProps } from '@/design_system/components';
import { repeat } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import type { SubscriptionPlanSchema, UserSubscriptionSchema } from '@/platform/backend-client';
import { DecidedButton } from '@/shared/DecidedButton';

import { usePayment } from '../payment-choice/usePayment';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { ActionType, getAction, type Question } from './subscriptionActions';

interface SubscriptionButtonsProps {
  plan: SubscriptionPlanSchema;
  /** Null without one. */
  userSubscription: UserSubscriptionSchema | null;
  /** Why the plan could not be cancelled. */
  error?: string;
  /**
   * Receives the question when a button is pressed; carrying it out is up to the caller.
   */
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
  const { hasPaymentMethod, decision } = usePaymentMethods();

  // Waits until the payment methods are known, or a driver who has a card would briefly be told to
  // add one. A driver with a subscription passes by this even without a method, so that he can
  // still get to the cancel button.
  if (!userSubscription && decision.isReady && !hasPaymentMethod) {
    return (
      <PayingButton onPress={() => navigate(ScreenName.AddPaymentMethod)}>
        {t('payment_methods:add')}
      </PayingButton>
    );
  }
  const type = getAction(plan.id, userSubscription);
  // The type can be empty when there is nothing to do, and then no question is asked.
  const askThis = () => type && ask({ type, plan });
  switch (type) {
    case ActionType.Switch:
      return (
        <PayingButton leftIcon={repeat} onPress={askThis}>
          {t('subscriptionPlans:switch_plan')}
        </PayingButton>
      );
    // Both actions ask the same way. The label depends on whether there is a subscription, not on
    // which of the two types it is.
    case ActionType.Activate:
    case ActionType.ReNew:
      return (
        <PayingButton onPress={askThis}>
          {userSubscription
            ? t('subscriptionPlans:reactivate')
            : t('subscriptionPlans:activate_subscription')}
        </PayingButton>
      );
    // Once an error is there it takes the place of the button, so the driver can't ask again while
    // it stands.
    case ActionType.Cancel:
      return error ? (
        <Alert type="danger" title={t('subscriptionPlans:payment_failed')} message={error} />
      ) : (
        <Button type="secondary" onPress={askThis}>
          {t('subscriptionPlans:cancel_subscription')}
        </Button>
      );
    default:
      return null;
  }
};

/** A button that will cost the driver money, with the word on what pays. */
const PayingButton = (props: Omit<ButtonProps, 'onPress'> & { onPress: () => void }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { decision } = usePaymentMethods();
  const { paymentId, offered } = usePayment({ type: 'plan' });
  // Chosen before it is known whether it will be shown: the check below leaves it out while the
  // methods are still being read.
  const text = paymentId
    ? t('subscriptionPlans:activate_texts.has_payment_method')
    : t('subscriptionPlans:activate_texts.no_payment_method');
  return (
    <View style={styles.group}>
      {/* Who has cards but no default one chooses among them. */}
      {decision.isReady && (paymentId || !offered.length) && (
        <Typography type="bodySmall">{text}</Typography>
      )}
      <DecidedButton decision={decision} {...props} />
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ group: { gap: theme.spacingXS } }));
