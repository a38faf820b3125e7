/*
 * Switches on the five filters and sets 350 as the highest power.
 */
import type { FiltersSchema } from '@/platform/backend-client';

export const filters: FiltersSchema = {
  enabled_filters: {
    connector_type: true,
    current_type: true,
    cable_only: true,
    free_only: true,
    power: true,
  },
  config_values: { max_power: 350 },
};
