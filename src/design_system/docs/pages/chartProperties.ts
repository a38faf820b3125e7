/*
 * Supplies wording for property tables about charts; the types are display text, which the
 * compiler doesn't check.
 */
import type { PropertyRow } from '../kit';

/** The type of a chart's points. */
export const pointsOptions = `{
  time?: Date
  value?: number | null
}[]`;

export const formattedTimeProperty: PropertyRow = {
  name: 'formattedTime',
  options: '{startTime: string, midTime: string, endTime: string}',
  description: 'The formatted times of the chart.',
};
