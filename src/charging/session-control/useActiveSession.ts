import { useGetActiveSessionQuery } from '@/backend/session';
import { selectIsAdHoc, selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';

/** The driver's last charge as far as this run of the app knows it, running or not. */
export function useActiveSession() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { currentData } = useGetActiveSessionQuery(undefined, {
    skip: !isAuthenticated && !isAdHoc,
  });
  return currentData?.session ?? undefined;
}
