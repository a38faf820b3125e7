import { useGetActiveSessionQuery } from '@/backend/session';
import { selectIsAdHoc, selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import type { ChargingSessionSchema } from '@/platform/backend-client';

/**
 * Something of the driver's last charge as far as this run of the app knows it, running or not. Live
 * events come by the second: the caller is drawn anew only when one changes what it selects.
 */
export function useActiveSession<Selected extends object>(
  select: (session?: ChargingSessionSchema) => Selected,
) {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  return useGetActiveSessionQuery(undefined, {
    skip: !isAuthenticated && !isAdHoc,
    selectFromResult: ({ currentData }) => select(currentData?.session ?? undefined),
  });
}
