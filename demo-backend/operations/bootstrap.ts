/*
 * Hands out the world's formatter for price fields unchanged, whoever asks.
 */
import type { Handlers } from './Handlers';

export const bootstrap: Handlers<'bootstrap'> = {
  getPriceFieldsFormatter: ({ world }) => ({ data: world.data.priceFieldsFormatter }),
};
