import type { MapFilters } from '@/backend/map';
import { ElectricityTypeEnum, type ConnectorTypeEnum } from '@/platform/backend-client';

/** What is set in the filters menu. */
export interface FilterChoice {
  plugs: readonly ConnectorTypeEnum[];
  ac: boolean;
  dc: boolean;
  isCableOnly: boolean;
  isFreeOnly: boolean;
  /** kW */
  minPower: number;
}

export const toFilterChoice = (filters: MapFilters): FilterChoice => ({
  plugs: filters.plug_type ?? [],
  ac: filters.current_type !== ElectricityTypeEnum.Dc,
  dc: filters.current_type !== ElectricityTypeEnum.Ac,
  isCableOnly: !!filters.cable_only,
  isFreeOnly: !!filters.free_only,
  minPower: filters.min_power ?? 0,
});

/** Only what narrows the map down. */
export function toMapFilters(choice: FilterChoice): MapFilters {
  const { plugs, ac, dc, isCableOnly, isFreeOnly, minPower } = choice;
  return {
    ...(plugs.length > 0 && { plug_type: [...plugs] }),
    ...(ac !== dc && { current_type: ac ? ElectricityTypeEnum.Ac : ElectricityTypeEnum.Dc }),
    ...(isCableOnly && { cable_only: true }),
    ...(isFreeOnly && { free_only: true }),
    ...(minPower > 0 && { min_power: minPower }),
  };
}

export const togglePlug = (choice: FilterChoice, plug: ConnectorTypeEnum): FilterChoice => ({
  ...choice,
  plugs: choice.plugs.includes(plug)
    ? choice.plugs.filter((chosen) => chosen !== plug)
    : [...choice.plugs, plug],
});

/** Without any current there would be no charger left: the last one stays. */
export function toggleCurrent(choice: FilterChoice, current: ElectricityTypeEnum): FilterChoice {
  const next = { ...choice, [current]: !choice[current] };
  return next.ac || next.dc ? next : choice;
}

/** Whether both ask for the same, in whatever order it was chosen. */
export const isSameChoice = (one: FilterChoice, other: FilterChoice) =>
  toText(one) === toText(other);

const toText = ({ plugs, ...rest }: FilterChoice) =>
  JSON.stringify([[...plugs].sort(), Object.entries(rest).sort()]);
