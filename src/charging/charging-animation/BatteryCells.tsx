import { useChargeLevel } from '@/design_system/components/useChargeLevel';

import { BatteryCell } from './BatteryCell';
import { cells } from './drawing';
import { hasCharge, type ChargePercentage } from './hasCharge';

interface BatteryCellsProps {
  hasRunningSession: boolean;
  chargePercentage: ChargePercentage;
}

/** The car's charge in fifths. */
export const BatteryCells = ({ hasRunningSession, chargePercentage }: BatteryCellsProps) => {
  const charge = hasCharge(chargePercentage) ? chargePercentage : undefined;
  const { level, blinking } = useChargeLevel(charge, hasRunningSession);
  return cells.map((d, index) => (
    <BatteryCell key={d} d={d} charged={index < level} isBlinking={index + 1 === blinking} />
  ));
};
