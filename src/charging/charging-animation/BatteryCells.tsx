import { useBlink, useChargeLevel } from '@/design_system/components/useChargeLevel';
import { Path } from '@/platform/drawing';

import { cells } from './drawing';

interface BatteryCellsProps {
  hasRunningSession: boolean;
  /** In percent. */
  charge?: number;
}

/** The car's charge in fifths. */
export const BatteryCells = ({ hasRunningSession, charge }: BatteryCellsProps) => {
  const { level, blinking } = useChargeLevel(charge, hasRunningSession);
  return cells.map((d, index) => (
    <BatteryCell key={d} d={d} charged={index < level} isBlinking={index + 1 === blinking} />
  ));
};

const FILLED_CELL_COLOR = '#72E483';
const EMPTY_CELL_COLOR = '#586B7C';

interface BatteryCellProps {
  d: string;
  charged: boolean;
  isBlinking: boolean;
}

export const BatteryCell = ({ d, charged, isBlinking }: BatteryCellProps) => {
  const isLit = useBlink(isBlinking);
  return <Path d={d} fill={charged || isLit ? FILLED_CELL_COLOR : EMPTY_CELL_COLOR} />;
};
