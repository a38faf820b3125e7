import { useEffect, useEffectEvent } from 'react';

import { SessionEndpoints } from '@/backend/session';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** A guest comes for one charge: with its summary he leaves the app as it was. */
export function useGuestFarewell() {
  const dispatch = useAppDispatch();
  const { navigateToMap } = useNavigate();
  const isAdHoc = useAppSelector(selectIsAdHoc);

  const leave = useEffectEvent(() => {
    if (!isAdHoc) return;
    const noSession = () => ({ session: null });
    dispatch(SessionEndpoints.util.updateQueryData('getActiveSession', undefined, noSession));
    AuthenticationService.resetAdHocState(dispatch);
    navigateToMap();
  });
  useEffect(() => () => leave(), []);
}
