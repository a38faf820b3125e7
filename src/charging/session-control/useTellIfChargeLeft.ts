import { useStore } from 'react-redux';

import { isSameId } from '@/backend/isSameId';
import { selectShownId } from '@/backend/session';
import { ScreenName } from '@/core/ScreenName';
import type { RootState } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

/** Two cars can charge on one account, and the screen of a charge may show the other one by now. */
export function useTellIfChargeLeft(id?: Identifier) {
  const { getState } = useStore<RootState>();
  return useTellIfLeft(
    ({ name }) => name === ScreenName.ActiveSession && isSameId(selectShownId(getState()), id),
  );
}
