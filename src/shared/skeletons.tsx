/*
 * Turns short lists of block sizes into loading placeholders and finds the one for a screen. The
 * components are built once when the module loads, then entered in a table by screen name, from
 * which getSkeleton reads. Without a name or an entry it returns undefined, and the screen frame
 * then shows no content of its own while loading.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { ScreenName } from '@/core/ScreenName';
import { Skeleton } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

/** A block's height, the gap above it, and its corners where they differ. */
type Block = [height: number, gap?: 'XS' | 'S' | 'M' | 'L' | number, borderRadius?: number];

/**
 * Call this at module level only. Each call makes a new component type, and React would unmount
 * and rebuild the blocks if that happened during a render.
 */
const skeletonScreen = (...blocks: Block[]) =>
  function SkeletonScreen() {
    const { theme } = useTheme();
    // The index will do as key, because a skeleton's blocks are fixed when it is made and never
    // move.
    return (
      <View accessibilityRole="progressbar">
        {blocks.map(([height, gap = 0, borderRadius], index) => {
          // A letter is looked up in the theme and a number is taken as it is: [50, 'S', 40] gets
          // theme.spacingS above it and a radius of 40, [44, 90] gets 90, and [70] gets 0.
          const marginTop = typeof gap === 'number' ? gap : theme[`spacing${gap}`];
          return (
            <Skeleton
              key={index}
              height={height}
              borderRadius={borderRadius}
              style={{ marginTop }}
            />
          );
        })}
      </View>
    );
  };

const SessionSummarySkeleton = skeletonScreen([55], [70, 'S'], [200, 'S'], [300, 'S'], [60, 'S']);
const ChargingHistorySkeleton = skeletonScreen(
  [40],
  [120, 'S'],
  [50, 'L'],
  [50, 'S'],
  [150, 'S'],
  [150, 'L'],
  [150, 'L'],
);
const ActiveSessionSkeleton = skeletonScreen(
  [70],
  [100, 'S'],
  [150, 'S'],
  [40, 'S'],
  [50, 'S', 40],
);
const StartChargingSessionSkeleton = skeletonScreen(
  [70],
  [100, 'S'],
  [40, 'S'],
  [150, 'L'],
  [70, 'S'],
  [50, 'S', 40],
);
/**
 * The gap of 90 splits the eight equal rows into a group of two and a group of six.
 */
const InfoSkeleton = skeletonScreen(
  [44, 'S'],
  [44, 'S'],
  [44, 90],
  [44, 'S'],
  [44, 'S'],
  [44, 'S'],
  [44, 'S'],
  [44, 'S'],
);
const FavoritesSkeleton = skeletonScreen([100], [130, 'S'], [100, 'M'], [130, 'S'], [100, 'M']);
const PricesPrognosisSkeleton = skeletonScreen([50], [180, 'S'], [450, 'M']);
const PackageSelectionSkeleton = skeletonScreen([15], [60, 'XS'], [60, 'S'], [60, 'S']);
const AutoTopUpSkeleton = skeletonScreen([60, 'S'], [60, 'S'], [60, 'S']);
const ChargingFeesSkeleton = skeletonScreen(
  [80, 'S'],
  [100, 'L'],
  [100, 'S'],
  [100, 'S'],
  [100, 'S'],
);
const SubscriptionBillingHistorySkeleton = skeletonScreen(
  [160, 'S'],
  [160, 'S'],
  [160, 'S'],
  [160, 'S'],
  [160, 'S'],
);

/**
 * Partial lets a screen go without an entry, so the lookup can yield undefined and callers must
 * handle that.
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
