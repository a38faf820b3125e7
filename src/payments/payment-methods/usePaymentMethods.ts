import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { canUseServiceWithoutCard } from '@/backend/user-setup/checkIfHasPaymentMethod';
import { selectIsAdHoc, selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useAppSelector } from '@/core/store';

/** What the driver can pay with, and how the operator takes money. */
export function usePaymentMethods() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { operatorCountry } = useOperatorSetup();
  const { data: settings } = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  const {
    currentData: paymentMethods,
    isLoading,
    isError,
    refetch,
  } = useGetPaymentMethodsQuery(undefined, { skip: !isAuthenticated && !isAdHoc });

  const strategy = settings?.strategy;
  const currentPaymentProcessor = settings?.paymentProcessor?.type;
  return {
    paymentMethods,
    defaultPayment: paymentMethods?.find((method) => method.default),
    hasPaymentMethod: !!currentPaymentProcessor && !!paymentMethods?.length,
    strategy,
    currentPaymentProcessor,
    canUseServiceWithoutCard: canUseServiceWithoutCard(strategy),
    isLoading,
    isError,
    refetch,
  };
}
