import { useBlink } from '@/design_system/components/useChargeLevel';
import { Path } from '@/platform/drawing';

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
