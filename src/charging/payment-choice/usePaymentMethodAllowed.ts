/*
 * Answers false just when the operator's settings both use the minimum balance strategy and forbid
 * payment methods. While the settings are not loaded, or without a strategy, the answer is true.
 */
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useGetPaymentSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { BillingSettingsStrategyEnum } from '@/platform/backend-client';

/** Some operators take money from the balance only. */
export function usePaymentMethodAllowed() {
  const { operatorCountry } = useOperatorSetup();
  const { data: settings } = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  return !(
    settings?.strategy === BillingSettingsStrategyEnum.MinimumBalance &&
    settings.doNotAllowPaymentMethod
  );
}
