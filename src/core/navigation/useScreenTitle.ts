import { useLayoutEffect } from 'react';

import { useAppNavigation } from './useAppNavigation';

/** For a title that only the screen itself knows. The one of its route shows until there is one. */
export function useScreenTitle(title?: string | null) {
  const { setOptions } = useAppNavigation();
  useLayoutEffect(() => {
    if (title) setOptions({ title });
  }, [setOptions, title]);
}
