/*
 * Answers whether anything besides the balance may pay. It is false only when the operator's
 * settings combine the minimum-balance strategy with `doNotAllowPaymentMethod`.
 */
import { useGetPaymentSettingsQuery } from '@/backend/payments';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { BillingSettingsStrategyEnum } from '@/platform/backend-client';

/** Some operators take money from the balance only. */
export function usePaymentMethodAllowed() {
  const { operatorCountry } = useOperatorSetup();
  const { data: settings } = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  // Either condition alone isn't enough. Without settings, for instance while they load, the
  // optional chaining ends the test and the answer is true.
  return !(
    settings?.strategy === BillingSettingsStrategyEnum.MinimumBalance &&
    settings.doNotAllowPaymentMethod
  );
}
