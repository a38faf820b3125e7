/** Watts as kW with the kind of current, "22 kW AC", as it is written on chargers everywhere. */
export const formatPower = (watts: number, currentType?: string | null) =>
  `${Math.trunc(watts) / 1000} kW ${currentType?.toUpperCase() ?? ''}`.trimEnd();
