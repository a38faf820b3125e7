/*
 * Answers with the world's currencies as they are, whoever asks.
 */
import type { Handlers } from './Handlers';

export const cache: Handlers<'cache'> = {
  getCurrencies: ({ world }) => world.data.currencies,
};
