/*
 * Tells the driver how much an optimised charge has saved him, or renders nothing. The tariff
 * gives the label that goes into both title and description, and the savings are formatted in the
 * currency of the session.
 */
import { useTranslation } from 'react-i18next';

import { OptimizedAlert } from '@/charging/off-peak/OptimizedAlert';
import { useTariffInfo } from '@/charging/rules';
import {
  SmartChargingModeEnum,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

interface OptimizedSavingsInfoAlertProps extends Pick<
  ChargingSessionSchema,
  'isOptimized' | 'optimizedChargingSavings' | 'smartCharging' | 'currency'
> {
  tariffId?: Identifier | null;
}

/** What the driver's patience was worth. */
export const OptimizedSavingsInfoAlert = ({
  isOptimized,
  tariffId,
  optimizedChargingSavings: savings,
  smartCharging,
  currency,
}: OptimizedSavingsInfoAlertProps) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { optimisedLabel } = useTariffInfo(tariffId);
  // A session without smartCharging gives undefined here, which doesn't match the mode.
  const isDynamic = smartCharging?.mode === SmartChargingModeEnum.OptimisedDynamicPricing;
  // All conditions must hold at once: savings of 0, null or -1 show no alert. The hooks stand
  // above this return because React needs them on every render.
  if (!isOptimized || !isDynamic || !currency || !savings || savings <= 0) return null;

  const optimizedLabel = optimisedLabel || t('session:start.pricing.dynamic-optimised.label');
  return (
    <OptimizedAlert
      title={t('session:start.pricing.dynamic-optimised.summary.title', { optimizedLabel })}
      description={t('session:start.pricing.dynamic-optimised.summary.description', {
        optimizedLabel,
        amount: formatFieldPrice(savings, currency),
      })}
      style={{ marginBottom: 0 }}
    />
  );
};
