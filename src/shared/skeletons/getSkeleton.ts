/*
 * Finds the loading placeholder for a screen by its name in a fixed table of components. The
 * result is a component and not an element, so the caller has to create the element; it is
 * undefined where no name is given or the screen has no entry.
 */
import type { ComponentType } from 'react';

import { ScreenName } from '@/core/ScreenName';

import {
  ActiveSessionSkeleton,
  AutoTopUpSkeleton,
  ChargingFeesSkeleton,
  ChargingHistorySkeleton,
  FavoritesSkeleton,
  InfoSkeleton,
  PackageSelectionSkeleton,
  PricesPrognosisSkeleton,
  SessionSummarySkeleton,
  StartChargingSessionSkeleton,
  SubscriptionBillingHistorySkeleton,
} from './skeletons';

/**
 * A new skeleton shows up only once it is entered here. Partial means that the compiler won't
 * point out a screen that is left out.
 */
const skeletons: Partial<Record<ScreenName, ComponentType>> = {
  [ScreenName.SessionSummary]: SessionSummarySkeleton,
  [ScreenName.ChargingHistory]: ChargingHistorySkeleton,
  [ScreenName.ActiveSession]: ActiveSessionSkeleton,
  [ScreenName.StartChargingSession]: StartChargingSessionSkeleton,
  [ScreenName.Help]: InfoSkeleton,
  [ScreenName.Favorites]: FavoritesSkeleton,
  [ScreenName.PricesPrognosis]: PricesPrognosisSkeleton,
  [ScreenName.TopUpBalance]: PackageSelectionSkeleton,
  [ScreenName.AutoTopUp]: AutoTopUpSkeleton,
  [ScreenName.ChargingFees]: ChargingFeesSkeleton,
  [ScreenName.SubscriptionsBillingHistory]: SubscriptionBillingHistorySkeleton,
};

/** What a screen shows in place of its content while it loads. Most screens have none. */
export const getSkeleton = (screenName?: ScreenName) => screenName && skeletons[screenName];
