/*
 * Draws one long bar above three short ones, 3.1 apart.
 */
import { drawing } from './drawing';
import { rectangle } from './shapes';

export const dc = drawing('0 0 35 14', () => [
  rectangle(0, 0, 35, 4.4, 2.2)(),
  ...[0, 12.7, 25.4].map((x) => rectangle(x, 9.6, 9.6, 4.4, 2.2)()),
]);
