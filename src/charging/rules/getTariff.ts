import type { Identifier, TariffSchema } from '@/platform/backend-client';

/** Charge points write the id of their tariff as a number or as text. */
export const getTariff = (
  tariffId?: Identifier | null,
  tariffs?: Record<number, TariffSchema>,
): TariffSchema | undefined => (tariffId ? tariffs?.[parseInt(String(tariffId), 10)] : undefined);
