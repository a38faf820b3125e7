import { drawing } from './drawing';
import { contacts, flatTopCircle, framed } from './shapes';

/** Pins in sleeves, where the European face of the same layout has holes. */
export const gbTAc = drawing('0 0 40 35', () => [
  framed(flatTopCircle(20, 15, 20, 15)),
  contacts(20, 15, [-5.2, -6.4, 2.7], [5.2, -6.4, 2.7]),
  contacts(
    20,
    15,
    [-9.6, 1.3, 3.7],
    [0, 1.3, 3.7],
    [9.6, 1.3, 3.7],
    [-4.9, 9.3, 3.7],
    [4.9, 9.3, 3.7],
  ),
  contacts(20, 15, [-5.2, -6.4, 1.1], [5.2, -6.4, 1.1]),
  contacts(
    20,
    15,
    [-9.6, 1.3, 1.7],
    [0, 1.3, 1.7],
    [9.6, 1.3, 1.7],
    [-4.9, 9.3, 1.7],
    [4.9, 9.3, 1.7],
  ),
]);
