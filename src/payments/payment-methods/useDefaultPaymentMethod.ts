/*
 * Finds the method marked as default; undefined until the list is there, and when none is marked.
 */
import { useGetPaymentMethodsQuery } from '@/backend/payments';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';

export function useDefaultPaymentMethod() {
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, useIfSignedIn());
  return methods?.find((method) => method.default);
}
