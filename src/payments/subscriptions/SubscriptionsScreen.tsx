import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet } from 'react-native';

import {
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerView } from '@/shared';

import { isSamePlan, orderSubscriptionPlans } from './orderSubscriptionPlans';
import { SubscriptionButtons } from './SubscriptionButtons';
import { SubscriptionItem } from './SubscriptionItem';
import { SubscriptionModal } from './SubscriptionModal';
import { useSubscriptionModal } from './useSubscriptionModal';

/** All plans, the driver's own first. They are on offer only once it's known what he has. */
export const SubscriptionsScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const list = useRef<FlatList>(null);
  const ifSignedIn = useIfSignedIn();
  const plans = useGetSubscriptionPlansQuery(undefined, ifSignedIn);
  const own = useGetSubscriptionSettingsQuery(undefined, ifSignedIn);
  const { modal, ask, error } = useSubscriptionModal();

  const ownPlanId = own.currentData?.plan.id;
  const [selectedId, select] = useState(ownPlanId);
  const showFirst = () => list.current?.scrollToOffset({ offset: 0 });
  // A plan that the driver has just got stands there.
  useEffect(showFirst, [ownPlanId]);

  const readAgain = () => {
    void plans.refetch();
    void own.refetch();
  };

  return (
    <>
      <ScreenContainerView
        showLoading={plans.isLoading || own.isLoading}
        errorComponent={{ show: plans.isError || own.isError, onErrorRetry: readAgain }}
        onBlur={() => {
          select(ownPlanId);
          showFirst();
        }}
        style={styles.frame}
      >
        <FlatList
          ref={list}
          data={orderSubscriptionPlans(plans.currentData, own.currentData)}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <Alert
              dismissable
              title={t('subscriptionPlans:choose_subscription_plan')}
              style={styles.hint}
            />
          }
          renderItem={({ item: plan }) => {
            const isOwn = isSamePlan(plan.id, ownPlanId);
            return (
              <SubscriptionItem
                plan={plan}
                userSubscription={isOwn ? own.currentData! : undefined}
                isSelected={isSamePlan(plan.id, selectedId)}
                error={error}
                onPress={() => select(plan.id)}
              >
                <SubscriptionButtons {...{ plan, error, ask }} userSubscription={own.currentData} />
              </SubscriptionItem>
            );
          }}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </ScreenContainerView>
      {modal && <SubscriptionModal {...modal} />}
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { paddingTop: 0, paddingBottom: 0 },
    list: { paddingTop: theme.spacingS, paddingBottom: theme.spacingM },
    hint: { marginBottom: theme.spacingXS },
  }),
);
