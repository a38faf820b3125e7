import { useState } from 'react';

import { useAdHocLoginMutation } from '@/auth/sign-in/AuthEndpoints';
import { useLazyGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useLazyGetPaymentMethodIntentQuery } from '@/backend/payments';
import { useLazyGetProfileQuery } from '@/backend/profile';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch, type AppDispatch, type RootState } from '@/core/store';

/** Leaves no login behind of a guest who hasn't come to the end of his steps. */
export const endAdHocLogin = () => (dispatch: AppDispatch, getState: () => RootState) => {
  // He may have signed in to an account since.
  if (!AuthenticationService.getIsAdHoc() || selectIsAdHoc(getState())) return;
  AuthenticationService.resetAdHocState(dispatch);
};

/** Makes a guest known to the backend, unless he turns to something else meanwhile. */
export function useAdHocLogin() {
  const dispatch = useAppDispatch();
  const { awaited, wishFor } = useWish<'login'>();
  const [hasAdHocLoginFailed, setHasAdHocLoginFailed] = useState(false);
  const [readInvoiceDetails] = useLazyGetInvoiceDetailsQuery();
  const [requestLogin] = useAdHocLoginMutation();
  const [readProfile] = useLazyGetProfileQuery();
  const [readPaymentMethodIntent] = useLazyGetPaymentMethodIntentQuery();

  const loginAsAdHoc = (goOn: () => void) =>
    wishFor('login', async (wish) => {
      let login: ReturnType<typeof requestLogin> | undefined;
      const leave = () => {
        login?.abort();
        dispatch(endAdHocLogin());
      };
      wish.addEventListener('abort', leave);
      // Whoever was refused is followed by another guest, with another card.
      if (AuthenticationService.getIsAdHoc()) AuthenticationService.resetAdHocState(dispatch);
      setHasAdHocLoginFailed(false);
      try {
        // Whether a guest has to give them is told to who isn't known yet.
        await readInvoiceDetails().unwrap();
        if (wish.aborted) return;
        login = requestLogin();
        await login.unwrap();
        await readProfile().unwrap();
        await readPaymentMethodIntent().unwrap();
        if (wish.aborted) return;
        wish.removeEventListener('abort', leave);
        goOn();
      } catch {
        if (wish.aborted) return;
        leave();
        setHasAdHocLoginFailed(true);
      }
    });

  return { loginAsAdHoc, isAdHocLoading: !!awaited, hasAdHocLoginFailed };
}
