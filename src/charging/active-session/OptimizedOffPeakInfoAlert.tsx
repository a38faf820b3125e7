/*
 * Explains an optimised off-peak charge in a title and one of three descriptions. It shows only if
 * both the session's smart charging mode and the tariff's price type are the optimised ones. The
 * text then depends on whether the entry in force is a waiting one and where it stands in the
 * schedule.
 */
import { useTranslation } from 'react-i18next';

import { OptimizedAlert } from '@/charging/off-peak/OptimizedAlert';
import { useTariffInfo } from '@/charging/rules';
import {
  EVSEStatusEnum,
  PriceTypeEnum,
  SmartChargingModeEnum,
  SmartChargingScheduleTypeEnum,
  type ChargingSessionScheduleSchema,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';
import { parseDate, parseTime } from '@/shared/dates/dates';
import { TimeFormats } from '@/shared/dates/useDateTimeFormat';

interface OptimizedOffPeakInfoAlertProps extends Pick<
  ChargingSessionSchema,
  'evseStatus' | 'smartCharging' | 'smartChargingSchedule'
> {
  tariffId?: Identifier | null;
  currentSmartChargingSchedule: ChargingSessionScheduleSchema | null;
}

/** What the driver has planned, and why the car may take nothing for now. */
export const OptimizedOffPeakInfoAlert = ({
  tariffId,
  evseStatus,
  currentSmartChargingSchedule: current,
  smartChargingSchedule: schedule,
  smartCharging,
}: OptimizedOffPeakInfoAlertProps) => {
  const { t } = useTranslation();
  const { priceType, optimisedLabel, optimisedTariffStart } = useTariffInfo(tariffId);
  if (smartCharging?.mode !== SmartChargingModeEnum.OptimisedOffPeakDynamicPricing) return null;
  if (priceType !== PriceTypeEnum.Optimised) return null;

  // Both must hold: a Waiting entry alone isn't enough if the EVSE reports another status than
  // Charging.
  const isWaiting =
    evseStatus === EVSEStatusEnum.Charging &&
    current?.type === SmartChargingScheduleTypeEnum.Waiting;
  const nightStart = parseTime(optimisedTariffStart, TimeFormats.TIME_FORMAT_24_HOURS);
  // The last entry's time serves as the time by which the charge is to be done.
  const plan = {
    targetChargeKwh: smartCharging.target_charge?.min_kwh ?? '',
    byTime: parseDate(schedule?.at(-1)?.timestamp, TimeFormats.TIME_FORMAT_24_HOURS),
    // Languages disagree on the name.
    NighttarifStartTime: nightStart,
    nightTariffStartTime: nightStart,
  };

  const describe = () => {
    if (!isWaiting) return t('session:running.optimised-off-peak.charging', plan);
    // Compares by reference, so the current entry must be the very object from this schedule and
    // not a copy. With Waiting at 22:00 and Charging at 02:00, the entry at 23:00 is the first
    // one, which gives the first text. With Charging at 18:00 before a Waiting at 19:00, the entry
    // at 20:00 is the second, which gives the other.
    return current === schedule?.[0]
      ? t('session:running.optimised-off-peak.charge-wait-charge', plan)
      : t('session:running.optimised-off-peak.charge-wait-after-initial-charge', plan);
  };
  return (
    <OptimizedAlert
      title={
        optimisedLabel
          ? t('session:running.optimised-off-peak.title', { optimisedLabel })
          : t('session:running.optimised-off-peak.title-default')
      }
      description={describe()}
    />
  );
};
