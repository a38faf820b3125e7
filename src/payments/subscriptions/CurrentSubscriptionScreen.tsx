/*
 * Shows the driver's own plan and leads him to the list of plans when it turns out that he has
 * none. The query result has three meanings here: undefined is not known yet, null is no plan, and
 * an object is the plan to draw. The buttons don't act themselves: they pass a question to ask,
 * and the modal hook answers with the dialog to draw, or with an error that goes back to the
 * buttons.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { getToldStatus, useGetSubscriptionSettingsQuery } from '@/backend/subscriptions';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useScreenTitle } from '@/core/navigation/useScreenTitle';
import { ScreenName } from '@/core/ScreenName';
import { Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import {
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { ChevronLink } from '@/shared/ChevronLink';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { Allowance } from './Allowance';
import { CurrentSubscriptionMainInfo } from './CurrentSubscriptionMainInfo';
import { PostPaidFees } from './PostPaidFees';
import { SubscriptionButtons } from './SubscriptionButtons';
import { SubscriptionModal } from './SubscriptionModal';
import { useSubscriptionModal } from './useSubscriptionModal';

/** The driver's own plan: what is left of it, what he owes, and what he can do about it. */
export const CurrentSubscriptionScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  const { navigate } = useAppNavigation();
  const {
    currentData: userSubscription,
    isError,
    refetch,
  } = useGetSubscriptionSettingsQuery(undefined, {
    ...useIfSignedIn(),
    // Picks two fields so that the screen isn't drawn again when something else in the query
    // changes, such as its fetching flag. A field needed later has to be added here first.
    selectFromResult: ({ currentData, isError }) => ({ currentData, isError }),
  });
  const { modal, ask, error } = useSubscriptionModal();
  // Undefined until the plan has been read.
  useScreenTitle(userSubscription?.plan.name);

  // Strictly null: undefined means that the answer is still out, and taking that for "no plan"
  // would send the driver away before it came.
  const hasNone = userSubscription === null;
  // Navigation is a side effect and so can't happen during the render. It also runs when a later
  // read finds the plan gone while the screen is open. popTo goes back to the list of plans if it
  // is in the stack already, so no second copy is piled on top.
  useEffect(() => {
    if (hasNone) navigation.dispatch(StackActions.popTo(ScreenName.Subscriptions));
  }, [hasNone, navigation]);

  // Before the first answer both showLoading and the error's show are true; after a failed first
  // read only show remains. Once there is a plan neither is set, so a failed re-read doesn't take
  // the plan off the screen.
  return (
    <>
      <ScreenContainerScrollView
        showLoading={!userSubscription && !isError}
        errorComponent={{
          show: !userSubscription,
          onErrorRetry: () => void refetch(),
        }}
        style={styles.content}
      >
        {userSubscription && (
          <>
            <CurrentSubscriptionMainInfo userSubscription={userSubscription} showPaymentMethod />
            <ChevronLink
              title={t('subscriptionPlans:view_billing_history')}
              onPress={() => navigate(ScreenName.SubscriptionsBillingHistory)}
            />
            <PrePaidFeesAlert {...userSubscription} />
            <PostPaidFees userSubscription={userSubscription} />
            <Allowance userSubscription={userSubscription} />
            <Button onPress={() => navigate(ScreenName.Subscriptions, undefined, { pop: true })}>
              {t('subscriptionPlans:view_plans_overview')}
            </Button>
            <SubscriptionButtons
              plan={userSubscription.plan}
              {...{ userSubscription, error, ask }}
            />
          </>
        )}
      </ScreenContainerScrollView>
      {modal && <SubscriptionModal {...modal} />}
    </>
  );
};

/**
 * Takes the plan out of the props, and the remaining fields are enough to work out the status.
 * Renders a short text about fees, for prepaid plans alone.
 */
const PrePaidFeesAlert = ({ plan, ...standing }: UserSubscriptionSchema) => {
  const { t } = useTranslation();
  if (plan.type !== SubscriptionTypeEnum.PrePaid) return null;
  // Two statuses have a text. The Partial type makes a lookup possibly undefined, so for any other
  // status, such as expired, nothing is drawn.
  const texts: Partial<Record<string, string>> = {
    [UserSubscriptionStatusEnum.Active]: t('subscriptionPlans:fee_text.active'),
    [UserSubscriptionStatusEnum.Cancelled]: t('subscriptionPlans:fee_text.cancelled'),
  };
  const text = texts[getToldStatus(standing)];
  return text ? <Typography type="bodySmall">{text}</Typography> : null;
};

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
