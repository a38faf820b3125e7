import { roundToNearest10Minutes } from '@/shared/dates/dates';

/** A round time near the middle, unless the times lie too close together to have one between them. */
export function getMiddle(start: Date, end: Date) {
  const middle = new Date((start.getTime() + end.getTime()) / 2);
  const rounded = roundToNearest10Minutes(middle);
  return rounded > start && rounded < end ? rounded : middle;
}
