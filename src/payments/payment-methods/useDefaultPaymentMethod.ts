import { useGetPaymentMethodsQuery } from '@/backend/payments';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';

export function useDefaultPaymentMethod() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, { skip: !isAuthenticated });
  return methods?.find((method) => method.default);
}
