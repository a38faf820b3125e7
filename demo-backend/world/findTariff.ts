/*
 * Compares ids as numbers, so '3' finds tariff 3.
 */
import type { World } from './createWorld';

export const findTariff = ({ data }: World, wanted: unknown) =>
  data.tariffs.find(({ id }) => Number(id) === Number(wanted));
