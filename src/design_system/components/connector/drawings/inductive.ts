import { drawing } from './drawing';
import { polygon } from './polygon';

/** A charging pad seen at a slant, with a bolt between two waves. */
export const inductive = drawing('0 0 35 18', () => [
  polygon(2, [6, 0], [35, 0], [29, 18], [0, 18])(),
  'M18.8 2.6 13 10h3.8l-.8 5.4L21.8 8h-3.7z',
  'M23.17 4.57a7.2 7.2 0 0 1 0 8.86.8.8 0 0 1-1.26-.98 5.6 5.6 0 0 0 0-6.9.8.8 0 0 1 1.26-.98z',
  'M11.83 4.57a7.2 7.2 0 0 0 0 8.86.8.8 0 0 0 1.26-.98 5.6 5.6 0 0 1 0-6.9.8.8 0 0 0-1.26-.98z',
]);
