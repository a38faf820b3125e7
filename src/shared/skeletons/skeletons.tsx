/*
 * Describes each loading placeholder as a list of blocks from top to bottom and makes a component
 * of it. One factory does the drawing for all of them, so the exported constants differ only in
 * their sizes and gaps.
 */
import { View } from 'react-native';

import { Skeleton } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

/** A block's height, the gap above it, and its corners where they differ. */
type Block = [height: number, gap?: 'XS' | 'S' | 'M' | 'L' | number, borderRadius?: number];

/**
 * The blocks stay in the closure, so the component needs no props. The theme is read inside it, as
 * a hook can only run during a render.
 */
const skeletonScreen = (...blocks: Block[]) =>
  function SkeletonScreen() {
    const { theme } = useTheme();
    return (
      <View accessibilityRole="progressbar">
        {blocks.map(([height, gap = 0, borderRadius], index) => {
          // Named gaps follow the theme and numbers are used unchanged: [60, 'XS'] takes
          // theme.spacingXS, [44, 90] takes 90, and [55] falls back to 0.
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

export const SessionSummarySkeleton = skeletonScreen(
  [55],
  [70, 'S'],
  [200, 'S'],
  [300, 'S'],
  [60, 'S'],
);
export const ChargingHistorySkeleton = skeletonScreen(
  [40],
  [120, 'S'],
  [50, 'L'],
  [50, 'S'],
  [150, 'S'],
  [150, 'L'],
  [150, 'L'],
);
export const ActiveSessionSkeleton = skeletonScreen(
  [70],
  [100, 'S'],
  [150, 'S'],
  [40, 'S'],
  [50, 'S', 40],
);
export const StartChargingSessionSkeleton = skeletonScreen(
  [70],
  [100, 'S'],
  [40, 'S'],
  [150, 'L'],
  [70, 'S'],
  [50, 'S', 40],
);
/**
 * The third row stands 90 below the second, which sets the first two apart from the other six.
 */
export const InfoSkeleton = skeletonScreen(
  [44, 'S'],
  [44, 'S'],
  [44, 90],
  [44, 'S'],
  [44, 'S'],
  [44, 'S'],
  [44, 'S'],
  [44, 'S'],
);
export const FavoritesSkeleton = skeletonScreen(
  [100],
  [130, 'S'],
  [100, 'M'],
  [130, 'S'],
  [100, 'M'],
);
export const PricesPrognosisSkeleton = skeletonScreen([50], [180, 'S'], [450, 'M']);
export const PackageSelectionSkeleton = skeletonScreen([15], [60, 'XS'], [60, 'S'], [60, 'S']);
export const AutoTopUpSkeleton = skeletonScreen([60, 'S'], [60, 'S'], [60, 'S']);
export const ChargingFeesSkeleton = skeletonScreen(
  [80, 'S'],
  [100, 'L'],
  [100, 'S'],
  [100, 'S'],
  [100, 'S'],
);
export const SubscriptionBillingHistorySkeleton = skeletonScreen(
  [160, 'S'],
  [160, 'S'],
  [160, 'S'],
  [160, 'S'],
  [160, 'S'],
);
