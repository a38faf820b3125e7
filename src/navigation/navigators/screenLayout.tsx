import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, type ReactElement } from 'react';

import { errorReporter } from '@/platform/errors';
import { GenericError } from '@/shared/GenericError';

/** For every navigator: a screen that can't be drawn takes no other with it, and leaves a way on. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <errorReporter.Boundary fallback={BrokenScreen}>{children}</errorReporter.Boundary>
);

const BrokenScreen = ({ retry }: { retry: () => void }) => {
  const { canGoBack } = useNavigation();
  const { params } = useRoute();
  const isFocused = useIsFocused();

  // Whoever comes back, or for something else, gets another try.
  const isNew = useRef(true);
  useEffect(() => {
    if (isFocused && !isNew.current) retry();
    isNew.current = false;
  }, [isFocused, params, retry]);

  return <GenericError onRetry={retry} showBackButton={canGoBack()} />;
};
