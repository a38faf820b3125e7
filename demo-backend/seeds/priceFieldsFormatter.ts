/*
 * Names 'unitPriceFormatter' as the formatter of `priceForEnergy`, the one field listed.
 */
import type { PriceFieldsFormattersSchema } from '@/platform/backend-client';

export const priceFieldsFormatter: PriceFieldsFormattersSchema = {
  priceForEnergy: 'unitPriceFormatter',
};
