import type { ReactNode, RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { ScreenContainerForm } from '../screen-container/ScreenContainerForm';

interface DescribedFormFrameProps {
  /** What the form waits for. */
  queries: { isFetching: boolean; isUninitialized: boolean; refetch: () => unknown }[];
  scrollViewRef: RefObject<ScrollView | null>;
  /** The form, once it is described. A later read that fails leaves it alone. */
  children: ReactNode;
}

/** The page of a described form. */
export const DescribedFormFrame = ({
  queries,
  scrollViewRef,
  children,
}: DescribedFormFrameProps) => (
  <ScreenContainerForm
    ref={scrollViewRef}
    showLoading={!children && queries.some(({ isFetching }) => isFetching)}
    errorComponent={{
      show: !children,
      // A link can lead a guest here, for whom nothing is read.
      onErrorRetry: queries.some(({ isUninitialized }) => isUninitialized)
        ? undefined
        : () => queries.forEach(({ refetch }) => void refetch()),
    }}
  >
    {children}
  </ScreenContainerForm>
);
