import { useTranslation } from 'react-i18next';

import { selectStartUnderWay, type SessionStart } from '@/backend/session';
import {
  OptimizedDescription,
  OptimizedOffPeakDescription,
} from '@/charging/off-peak/OptimizedDescription';
import type { OffPeakPlan } from '@/charging/off-peak/planOffPeak';
import type { ChargePayment } from '@/charging/rules';
import { useActiveSession, type useStart } from '@/charging/session-control';
import { useAppSelector } from '@/core/store';
import {
  PriceTypeEnum,
  SmartChargingModeEnum,
  type ChargingSessionSchema,
  type EVSESchema,
  type TariffSchema,
} from '@/platform/backend-client';
import { format } from '@/shared/dates/dates';

import { canStart, isUnderWay, type Situation } from './situation';
import {
  StartOptimizedOffPeakSessionButton,
  StartOptimizedSessionButton,
  StartSessionButton,
} from './StartButtons';
import { useChoosePayment } from './useChoosePayment';

export interface WaysToStartProps {
  evse: EVSESchema;
  tariff: Partial<TariffSchema>;
  /** As the screen shows it. */
  payment: ChargePayment;
  /** The driver's plan for a charge at night prices, and whether it allows one. */
  optimizedOffPeakData: OffPeakPlan;
  isOptimizedChargingAvailable: boolean;
  /** It would, but nobody knows yet what the charge point can deliver. */
  isOptimizedChargingExpected: boolean;
  situation: Situation;
  start: ReturnType<typeof useStart>['start'];
}

const { OptimisedDynamicPricing, OptimisedOffPeakDynamicPricing } = SmartChargingModeEnum;

/** A button for each way to charge at this tariff. */
export const WaysToStart = ({
  evse,
  tariff,
  payment,
  optimizedOffPeakData,
  isOptimizedChargingAvailable,
  isOptimizedChargingExpected,
  situation,
  start,
}: WaysToStartProps) => {
  const { t } = useTranslation();
  const choosePayment = useChoosePayment(payment);
  const isTariffOptimized =
    evse.hasSmartCharging && tariff.priceType === PriceTypeEnum.OptimisedDynamicPricing;
  const isTariffOptimizedOffPeak =
    evse.hasSmartCharging && tariff.priceType === PriceTypeEnum.Optimised;
  const hasTwoWays = isTariffOptimized || isTariffOptimizedOffPeak;
  const isStartOptimized = useIsStartOptimized() && hasTwoWays;
  const optimizedLabel = t('session:start.pricing.dynamic-optimised.button-label-placeholder', {
    label: tariff.optimisedLabel || t('session:start.pricing.dynamic-optimised.label'),
  });

  /** Without a payment method the balance pays. */
  const begin = (smartCharging?: SessionStart['smartCharging']) => {
    if (situation === 'choice of payment') return choosePayment();
    void start({
      evseId: evse.id,
      paymentMethodId: payment.paymentId,
      ...(smartCharging && { smartCharging }),
    });
  };
  const beginOffPeak = () =>
    begin({
      enabled: true,
      mode: OptimisedOffPeakDynamicPricing,
      top_up_kwh: optimizedOffPeakData.targetCharge,
      charge_by_time: format(optimizedOffPeakData.chargeByTime, 'HH:mm'),
    });

  /** The button that has begun his charge shows what comes of it, and the others wait. */
  const stateOf = (isOptimized: boolean) => {
    const hasBegun = isUnderWay(situation) && isOptimized === isStartOptimized;
    const waiting =
      situation === 'charging'
        ? t('session:start.button-loading')
        : t('session:start.button-waiting');
    return {
      isLoading: hasBegun || situation === 'reading',
      loadingText: hasBegun ? waiting : undefined,
      disabled: !hasBegun && !canStart(situation),
    };
  };
  const optimized = { ...stateOf(true), label: optimizedLabel };
  const isPlanPossible = isOptimizedChargingAvailable && !!optimizedOffPeakData.targetCharge;

  return (
    <>
      <StartOptimizedSessionButton
        {...optimized}
        isTariffOptimized={isTariffOptimized}
        onPress={() => begin({ enabled: true, mode: OptimisedDynamicPricing })}
      />
      <OptimizedDescription label={tariff.optimisedLabel} isTariffOptimized={isTariffOptimized} />
      <StartOptimizedOffPeakSessionButton
        {...optimized}
        isTariffOptimizedOffPeak={isTariffOptimizedOffPeak}
        isLoading={optimized.isLoading || (isOptimizedChargingExpected && canStart(situation))}
        disabled={optimized.disabled || (!isPlanPossible && !isUnderWay(situation))}
        onPress={beginOffPeak}
      />
      <OptimizedOffPeakDescription isTariffOptimizedOffPeak={isTariffOptimizedOffPeak} />
      <StartSessionButton
        {...stateOf(false)}
        label={
          hasTwoWays
            ? t('session:start.pricing.dynamic-optimised.button-boost')
            : t('session:start.button')
        }
        onPress={() => begin()}
      />
    </>
  );
};

const selectKind = (session?: ChargingSessionSchema) => ({ isOptimized: !!session?.isOptimized });

/** Whether what he has begun is a charge at the lower price: once it is there, it says so itself. */
function useIsStartOptimized() {
  const startUnderWay = useAppSelector(selectStartUnderWay);
  const { isOptimized } = useActiveSession(selectKind);
  return startUnderWay ? !!startUnderWay.smartCharging?.enabled : isOptimized;
}
