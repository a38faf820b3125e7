import { useWish } from '@/core/navigation/useWish';

import { useTellIfLeft } from '../useTellIfLeft';
import type { DescribedValues } from './DescribedControl';
import { getFormError } from './getFailureMessage';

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
  const tellIfLeft = useTellIfLeft();
  return {
    isLoading,
    error: getFormError(error),
    onSubmit: (values: Values) =>
      wishFor(values, async (signal) => {
        const saved = await save(values);
        if (saved.error) tellIfLeft(saved.error);
        else if (!signal.aborted) goOn();
        return !saved.error;
      }),
  };
}
