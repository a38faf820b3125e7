import { addDays } from 'date-fns/addDays';
import { parse } from 'date-fns/parse';

import {
  EVSEStatusEnum,
  SessionStatusEnum,
  SmartChargingScheduleTypeEnum,
  type ChargingSessionSchema,
} from '@/platform/backend-client';

import type { DemoSession } from '../seeds/sessions';
import type { World } from '../world/createWorld';
import { findEvse } from '../world/evses';
import { findTariff } from '../world/findTariff';
import { chargeAfter, dividePeriods, samplePower } from './charge';
import { priceOf } from './priceOf';

const evseStatuses: Partial<Record<SessionStatusEnum, EVSEStatusEnum>> = {
  [SessionStatusEnum.Starting]: EVSEStatusEnum.Preparing,
  [SessionStatusEnum.Active]: EVSEStatusEnum.Charging,
  [SessionStatusEnum.Stopping]: EVSEStatusEnum.Finishing,
};

/** The driver's plan ends at the first such time after his start. Times of the day are those of this machine. */
const planOf = ({ requestedAt, smartCharging }: DemoSession) => {
  if (!smartCharging?.enabled || !smartCharging.charge_by_time) return null;
  const today = parse(smartCharging.charge_by_time, 'HH:mm', requestedAt);
  const end = today > new Date(requestedAt) ? today : addDays(today, 1);
  return [
    { timestamp: requestedAt, type: SmartChargingScheduleTypeEnum.Charging },
    { timestamp: end.toISOString(), type: SmartChargingScheduleTypeEnum.Stop },
  ];
};

/** The session as the app gets it now. Only one that is over has its long lists. */
export const describeSession = (world: World, session: DemoSession): ChargingSessionSchema => {
  const { id, status, startedAt, stoppedAt, paymentMethodId, smartCharging, changes } = session;
  const { location, evse } = findEvse(world, session.evseId);
  const tariff = findTariff(world, evse.tariffId);
  const currency = Object.values(world.data.currencies).find(
    ({ code }) => code === (tariff?.currencyCode ?? 'EUR'),
  );

  const maxPower = evse.maxPower ?? 11_000;
  const end = stoppedAt ? Date.parse(stoppedAt) : world.clock.now().getTime();
  const seconds = startedAt ? Math.floor((end - Date.parse(startedAt)) / 1000) : 0;
  const charge = chargeAfter(seconds, maxPower);
  const totalAmount =
    changes?.totalAmount ??
    (startedAt ? priceOf(tariff, charge.energy / 1000, seconds / 60, maxPower / 1000) : 0);
  const periods = startedAt && stoppedAt ? dividePeriods(startedAt, seconds, totalAmount) : [];

  return {
    id,
    status,
    evseId: evse.identifier,
    evseStatus: evseStatuses[status] ?? evse.status,
    locationId: location.id,
    isPersonal: false,
    startedAt,
    stoppedAt,
    isExtending: false,
    isExtended: false,

    power: stoppedAt ? 0 : charge.power,
    powerAvg: seconds && Math.round((charge.energy * 3600) / seconds),
    powerHistory: samplePower(periods, maxPower),
    energy: charge.energy,
    totalDuration: seconds,
    duration: charge.chargingSeconds,
    idlePeriod: charge.idleSeconds,
    // Cars don't tell it over an AC cable.
    carBatteryPercent: evse.currentType === 'dc' && startedAt ? charge.batteryPercent : null,
    chargingPeriods: periods,

    totalAmount,
    amountDue: totalAmount,
    currency,
    taxName: 'VAT',
    paymentStatus: 'pending',
    paymentMethodId,
    isUsingChargingAllowance: false,

    isOptimized: !!smartCharging?.enabled,
    smartCharging: smartCharging?.enabled
      ? { mode: smartCharging.mode, target_charge: { min_kwh: smartCharging.top_up_kwh ?? 0 } }
      : null,
    smartChargingSchedule: planOf(session),
    optimizedChargingSavings: smartCharging?.enabled ? Math.round(totalAmount * 20) / 100 : null,
    ...changes,
  };
};
