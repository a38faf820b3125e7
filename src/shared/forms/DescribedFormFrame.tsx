import type { ReactNode, RefObject } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { useWish } from '@/core/navigation/useWish';
import { KeyboardAvoidingViewComponent } from '@/design_system/components/KeyboardAvoidingViewComponent';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import type { DescribedValues } from './DescribedControl';
import { getFormError } from './getFailureMessage';

interface DescribedFormFrameProps {
  /** What the form waits for. */
  queries: { isFetching: boolean; refetch: () => unknown }[];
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
  <KeyboardAvoidingViewComponent style={styles.page}>
    <ScreenContainerScrollView
      ref={scrollViewRef}
      showLoading={!children && queries.some(({ isFetching }) => isFetching)}
      errorComponent={{
        show: !children,
        onErrorRetry: () => queries.forEach(({ refetch }) => void refetch()),
      }}
    >
      {children}
    </ScreenContainerScrollView>
  </KeyboardAvoidingViewComponent>
);

type Mutation<Values> = readonly [
  save: (values: Values) => Promise<{ error?: unknown }>,
  state: { isLoading: boolean; error?: unknown },
];

/** Saves what a form holds and goes on, unless the driver has turned to something else meanwhile. */
export function useSaving<Values = DescribedValues>(
  [save, { isLoading, error }]: Mutation<Values>,
  goOn: () => void,
) {
  const { wishFor } = useWish<Values>();
  return {
    isLoading,
    error: getFormError(error),
    onSubmit: (values: Values) =>
      wishFor(values, async (signal) => {
        const saved = await save(values);
        if (!saved.error && !signal.aborted) goOn();
      }),
  };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
