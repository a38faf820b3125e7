import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { canUseServiceWithoutCard } from '@/backend/user-setup/userSetupRules';
import { onlyCurrentData, onlyData } from '@/core/api';
import { useIfSignedIn, useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';

/** What the driver can pay with, and how the operator takes money. */
export function usePaymentMethods() {
  const { operatorCountry } = useOperatorSetup();
  const { data: paymentSettings } = useGetPaymentSettingsQuery(operatorCountry ?? undefined, {
    selectFromResult: onlyData,
  });
  const {
    currentData: paymentMethods,
    isLoading,
    isError,
    refetch,
  } = useGetPaymentMethodsQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData, isLoading, isError }) => ({
      currentData,
      isLoading,
      isError,
    }),
  });

  const strategy = paymentSettings?.strategy;
  const currentPaymentProcessor = paymentSettings?.paymentProcessor?.type;
  return {
    paymentMethods,
    paymentSettings,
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

export function useDefaultPaymentMethod() {
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  return methods?.find((method) => method.default);
}
