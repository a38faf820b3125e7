/*
 * Draws one upright slot above two level ones, mirrored about x 17.5.
 */
import { drawing } from './drawing';
import { framed, rectangle } from './shapes';

export const typeGBritish = drawing('0 0 35 35', () => [
  framed(rectangle(0, 0, 35, 35, 8)),
  rectangle(15.3, 6.8, 4.4, 9)(),
  rectangle(6.7, 21, 8, 4.4)(),
  rectangle(20.3, 21, 8, 4.4)(),
]);
