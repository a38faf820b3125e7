/*
 * Draws one plan as a card that opens and closes. The header has the name and a price line; the
 * body has the details, followed by the children that the caller passes in. Whether the plan is
 * the driver's own is told by the presence of a subscription, which colours the icon, adds the
 * rows on how the plan stands and brings the button to the usage page. The open state lives in the
 * accordion, and the caller hears of each press on the header.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { requiresSCA } from '@/backend/payments';
import { isPaymentPending } from '@/backend/subscriptions';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button, Icon, Item, Typography } from '@/design_system/components';
import { ballotCheck } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import {
  SubscriptionTypeEnum,
  type SubscriptionPlanSchema,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { Accordion, ChevronIcon } from '@/shared/Accordion';

import { CurrentSubscriptionMainInfo } from './CurrentSubscriptionMainInfo';
import { SubscriptionPricing } from './SubscriptionPricing';
import { usePriceLine } from './usePlanPrice';
import { useStatusLook } from './useStatusLook';

interface SubscriptionItemProps {
  plan: SubscriptionPlanSchema;
  /** Only for the driver's own plan. */
  userSubscription?: UserSubscriptionSchema;
  isSelected: boolean;
  /** Why the driver's own plan could not be cancelled. */
  error?: string;
  /**
   * Called on closing as well as on opening, without telling which of the two it was.
   */
  onPress: () => void;
  children: ReactNode;
}

/** A plan in short, and all about it once it is open. */
export const SubscriptionItem = ({
  plan,
  userSubscription,
  isSelected,
  error,
  onPress,
  children,
}: SubscriptionItemProps) => {
  const styles = useStyles();
  const writePriceLine = usePriceLine();
  // Called for every plan, since a hook can't depend on a condition. The colour is used only with
  // a subscription; otherwise the icon gets none.
  const { color } = useStatusLook(userSubscription);
  return (
    <Accordion
      isSelected={isSelected}
      style={styles.card}
      renderCustomHeader={({ onPress: turn, progress, isOpen }) => (
        <Item
          size="L"
          leftElement={<Icon icon={ballotCheck} iconColor={userSubscription && color} />}
          title={plan.name}
          description={writePriceLine(plan)}
          reverseTitle
          rightElement={<ChevronIcon progress={progress} />}
          aria-expanded={isOpen}
          onPress={() => {
            // Both calls are needed. A custom header has to pass the press on to the accordion
            // itself, and the caller's handler is a separate matter.
            turn();
            onPress();
          }}
        />
      )}
    >
      <View style={styles.details}>
        <PlanDetails {...{ plan, userSubscription, error }} />
        {children}
      </View>
    </Accordion>
  );
};

/**
 * The content of an open card. A subscription here means the driver's own plan: it puts the main
 * rows on top and a button to the usage page at the end.
 */
const PlanDetails = ({
  plan,
  userSubscription: own,
  error,
}: Pick<SubscriptionItemProps, 'plan' | 'userSubscription' | 'error'>) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Who has to pay first reads of that alone.
  const isDescribed =
    !requiresSCA(own?.pendingTransaction) && (!own?.hasFailedPayment || isPaymentPending(own));

  // The plan's description is hidden in two cases: when the pending transaction needs
  // authentication, and when a payment failed and none is pending. A failed payment with a new one
  // pending shows it again, if that one needs no authentication. The amount due follows the failed
  // payment too, so a driver whose payments went through doesn't see it here.
  return (
    <>
      {own && (
        <CurrentSubscriptionMainInfo
          userSubscription={own}
          showPaymentMethod={own.hasFailedPayment}
        />
      )}
      {plan.type === SubscriptionTypeEnum.PostPaid && (
        <Typography bold>{t('subscriptionPlans:plan_details')}</Typography>
      )}
      <SubscriptionPricing plan={plan} isOwn={!!own} />
      {isDescribed && <Typography type="bodySmall">{plan.description}</Typography>}
      {own ? (
        <Button onPress={() => navigate(ScreenName.CurrentSubscription, undefined, { pop: true })}>
          {t('subscriptionPlans:view_plan_usage')}
        </Button>
      ) : (
        error && <Alert type="danger" title={error} />
      )}
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    card: { marginBottom: theme.spacingXS },
    details: { gap: theme.spacingXS, padding: theme.spacingXS },
  }),
);
