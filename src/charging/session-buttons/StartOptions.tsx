import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { CarOnCable } from '@/backend/session';
import {
  OptimizedDescription,
  OptimizedOffPeakDescription,
} from '@/charging/off-peak/OptimizedDescription';
import type { OffPeakPlan } from '@/charging/off-peak/planOffPeak';
import { Reservations } from '@/charging/reservation/Reservations';
import type { useReservation } from '@/charging/reservation/useReservation';
import { useCanStartCharging, type ChargePayment } from '@/charging/rules';
import type { SessionError, useChargingSession } from '@/charging/session-control';
import { useSettings } from '@/core/settings/useSettings';
import {
  PriceTypeEnum,
  SmartChargingModeEnum,
  type ChargingSessionSchema,
  type EVSESchema,
  type SessionStartSchema,
  type TariffSchema,
} from '@/platform/backend-client';
import { format } from '@/shared/dates/dates';

import { StartAlerts } from './StartAlerts';
import {
  StartOptimizedOffPeakSessionButton,
  StartOptimizedSessionButton,
  StartSessionButton,
} from './StartButtons';
import type { useStartCheck } from './useStartCheck';

export interface StartOptionsProps {
  evse: EVSESchema;
  tariff: Partial<TariffSchema>;
  /** As the screen shows it. */
  payment: ChargePayment;
  /** The driver's plan for a charge at night prices, and whether it allows one. */
  optimizedOffPeakData: OffPeakPlan;
  isOptimizedChargingAvailable: boolean;
  start: ReturnType<typeof useChargingSession>['start'];
  check: ReturnType<typeof useStartCheck>;
  /** Of the driver's charge, here or elsewhere. */
  status?: ChargingSessionSchema['status'];
  /** Why he can't charge, or why his start has failed. */
  error?: SessionError;
  reservation: ReturnType<typeof useReservation>;
  /** To this driver: nobody else is there, or it is kept for him. */
  isAvailable: boolean;
  /** By the driver's own charge, which waits for his car. */
  isOccupied: boolean;
  isStarting: boolean;
  /** By his charge that runs, which opens its own screen. */
  isOpening: boolean;
  /** A car of his is there, but its charge is over, or isn't the one on show. */
  ownCar?: CarOnCable;
}

const { OptimisedDynamicPricing, OptimisedOffPeakDynamicPricing } = SmartChargingModeEnum;

/** The ways to charge at this tariff, with what stands against them. */
export const StartOptions = ({
  evse,
  tariff,
  payment,
  optimizedOffPeakData,
  isOptimizedChargingAvailable,
  start,
  check,
  status,
  error,
  reservation,
  isAvailable,
  isOccupied,
  isStarting,
  isOpening,
  ownCar,
}: StartOptionsProps) => {
  const { t } = useTranslation();
  const { features } = useSettings();
  const [isOptimizedStart, setIsOptimizedStart] = useState(false);
  const isStartSessionButtonEnabled =
    useCanStartCharging(evse) &&
    isAvailable &&
    !check.refusal &&
    !check.isChecking &&
    !reservation.isLoadingCreateReservation;

  // What he has reserved before the operator stopped offering it can still be given up.
  const canReserveOrCancel = features?.reservations?.isEnabled || reservation.hasActiveReservation;

  const isTariffOptimized =
    evse.hasSmartCharging && tariff.priceType === PriceTypeEnum.OptimisedDynamicPricing;
  const isTariffOptimizedOffPeak =
    evse.hasSmartCharging && tariff.priceType === PriceTypeEnum.Optimised;
  const optimizedLabel = t('session:start.pricing.dynamic-optimised.button-label-placeholder', {
    label: tariff.optimisedLabel || t('session:start.pricing.dynamic-optimised.label'),
  });

  /** Without a payment method the balance pays. */
  const begin = (smartCharging?: SessionStartSchema['smartCharging']) => {
    setIsOptimizedStart(!!smartCharging);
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

  return (
    <>
      <StartAlerts
        {...{ evse, status, error, reservation, isAvailable, isOccupied, isStarting, ownCar }}
      />
      <StartOptimizedSessionButton
        isTariffOptimized={isTariffOptimized}
        isLoading={isStarting && isOptimizedStart}
        disabled={!isStartSessionButtonEnabled}
        label={optimizedLabel}
        onPress={() => begin({ enabled: true, mode: OptimisedDynamicPricing })}
      />
      <OptimizedDescription label={tariff.optimisedLabel} isTariffOptimized={isTariffOptimized} />
      <StartOptimizedOffPeakSessionButton
        isTariffOptimizedOffPeak={isTariffOptimizedOffPeak}
        isLoading={isStarting && isOptimizedStart}
        disabled={
          !isStartSessionButtonEnabled ||
          !isOptimizedChargingAvailable ||
          !optimizedOffPeakData.targetCharge
        }
        label={optimizedLabel}
        onPress={beginOffPeak}
      />
      <OptimizedOffPeakDescription isTariffOptimizedOffPeak={isTariffOptimizedOffPeak} />
      <StartSessionButton
        isLoading={isStarting && !isOptimizedStart}
        isOpening={isOpening}
        disabled={!isStartSessionButtonEnabled}
        label={
          isTariffOptimized || isTariffOptimizedOffPeak
            ? t('session:start.pricing.dynamic-optimised.button-boost')
            : t('session:start.button')
        }
        onPress={() => begin()}
      />
      {evse.managedByOperator && canReserveOrCancel && !isStarting && (
        <Reservations {...{ evse, isStartSessionButtonEnabled }} />
      )}
    </>
  );
};
