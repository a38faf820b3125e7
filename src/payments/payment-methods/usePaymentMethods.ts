/*
 * Joins two queries, the driver's payment methods and the operator's settings for its country,
 * into one answer for screens and payment decisions. Loading, error and retry speak of the methods
 * alone, whereas `decision` takes in both queries.
 */
import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { canUseServiceWithoutCard } from '@/backend/user-setup/userSetupRules';
import { onlyCurrentData } from '@/core/api';
import { decidedBy, forDecision } from '@/core/api/decidedBy';
import { useIfSignedIn, useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';

/** What the driver can pay with, and how the operator takes money. */
export function usePaymentMethods() {
  const { operatorCountry } = useOperatorSetup();
  // RTK Query's `data` keeps the last result when the argument changes, so settings stay available
  // while those for another country load.
  const settings = useGetPaymentSettingsQuery(operatorCountry ?? undefined, {
    selectFromResult: ({ data, ...read }) => ({ data, ...forDecision(read) }),
  });
  const methods = useGetPaymentMethodsQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: forDecision,
  });
  // A failed settings query doesn't show in `isError`, and `refetch` reads only the methods again.
  const { currentData: paymentMethods, isError, refetch } = methods;
  const paymentSettings = settings.data;

  const strategy = paymentSettings?.strategy;
  const currentPaymentProcessor = paymentSettings?.paymentProcessor?.type;
  // `hasPaymentMethod` needs a processor as well as a method: three cards without a processor
  // still give false.
  return {
    paymentMethods,
    paymentSettings,
    defaultPayment: paymentMethods?.find((method) => method.default),
    hasPaymentMethod: !!currentPaymentProcessor && !!paymentMethods?.length,
    strategy,
    currentPaymentProcessor,
    canUseServiceWithoutCard: canUseServiceWithoutCard(strategy),
    isLoading: decidedBy({ methods }).isLoading,
    isError,
    refetch,
    /** For whatever is to be paid. */
    decision: decidedBy({ methods, settings }),
  };
}

/**
 * Needs no settings, so it reads just the methods. `selectFromResult` limits rerenders to changes
 * in what it picks.
 */
export function useDefaultPaymentMethod() {
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  return methods?.find((method) => method.default);
}
