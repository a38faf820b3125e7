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
  const current = ac ? ElectricityTypeEnum.Ac : ElectricityTypeEnum.Dc;
  const filters: { [Filter in keyof Required<MapFilters>]: MapFilters[Filter] | false } = {
    plug_type: plugs.length > 0 && [...plugs],
    current_type: ac !== dc && current,
    cable_only: isCableOnly,
    free_only: isFreeOnly,
    min_power: minPower > 0 && minPower,
  };
  return Object.fromEntries(Object.entries(filters).filter(([, value]) => value));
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
