/*
 * Shows the subscription plans in one scrolling list, with one item marked as selected at a time.
 * Two reads, the plans and the driver's own subscription, are merged by orderSubscriptionPlans,
 * and the screen counts as loading until both are known or one has failed. A press on an item sets
 * selectedId, while the buttons inside it get ask from useSubscriptionModal, the hook that also
 * supplies the modal drawn beside the list.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet } from 'react-native';

import {
  hasPlan,
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { orderSubscriptionPlans } from './orderSubscriptionPlans';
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
  /** Without one it's the driver's own. */
  const [selectedId, select] = useState<Identifier>();
  // The ref is empty while no list is mounted, hence the optional call.
  const showFirst = () => list.current?.scrollToOffset({ offset: 0 });
  // A plan that the driver has just got stands there.
  useEffect(showFirst, [ownPlanId]);

  const isError = plans.isError || own.isError;
  // For the subscription, null is an answer (he has none) and only undefined means that nothing is
  // known. A plain truth test here would leave a driver without a plan in the loading state for
  // good.
  const isKnown = !!plans.currentData && own.currentData !== undefined;
  const shown = orderSubscriptionPlans(plans.currentData, own.currentData);
  // Repeats both reads even if only one has failed. The promises are dropped on purpose, since the
  // result comes back through the two hooks.
  const readAgain = () => {
    void plans.refetch();
    void own.refetch();
  };

  return (
    <>
      <ScreenContainerView
        showLoading={!isKnown && !isError}
        errorComponent={{ show: isError, onErrorRetry: readAgain }}
        onBlur={() => {
          // Back to the default, where his own plan is the selected one.
          select(undefined);
          showFirst();
        }}
        style={styles.frame}
      >
        <FlatList
          ref={list}
          data={shown}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <Alert
              dismissable={shown.length > 0}
              title={
                shown.length
                  ? t('subscriptionPlans:choose_subscription_plan')
                  : t('subscriptionPlans:no_subscription_plan_available')
              }
              style={styles.hint}
            />
          }
          renderItem={({ item: plan }) => {
            // Until something is pressed this also decides the selection: with own plan 1 and
            // plans 1, 2 and 3, item 1 is selected at first, and after a press on 3 only item 3
            // is.
            const isOwn = hasPlan(own.currentData, plan.id);
            return (
              <SubscriptionItem
                plan={plan}
                userSubscription={isOwn ? own.currentData! : undefined}
                isSelected={selectedId === undefined ? isOwn : plan.id === selectedId}
                error={error}
                onPress={() => select(plan.id)}
              >
                <SubscriptionButtons
                  {...{ plan, error, ask }}
                  userSubscription={own.currentData!}
                />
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

/**
 * The vertical space belongs to the scrolled content and not to the frame, so items can move right
 * up to the frame's edges.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { paddingTop: 0, paddingBottom: 0 },
    list: { paddingTop: theme.spacingS, paddingBottom: theme.spacingM },
    hint: { marginBottom: theme.spacingXS },
  }),
);
