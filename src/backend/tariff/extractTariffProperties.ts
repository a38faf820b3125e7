import { TariffEnum, type TariffSchema } from '@/platform/backend-client';

/**
 * A tariff with its common fields and those of one price type, which `fields` names. The backend also
 * sends fields of other price types, and their prices don't apply.
 */
export function extractTariffProperties<Field extends keyof TariffSchema>(
  tariff: TariffSchema,
  fields: Record<string, Field>,
) {
  const names = new Set<string>([...Object.values(TariffEnum), ...Object.values(fields)]);
  return Object.fromEntries(Object.entries(tariff).filter(([name]) => names.has(name))) as Pick<
    TariffSchema,
    TariffEnum | Field
  >;
}
