/** An icon as drawn paths on a grid of 24 by 24: strokes with round ends, filled areas, or both. */
export interface IconDefinition {
  line?: string;
  area?: string;
  /** Width of the strokes; 2 unless given. */
  weight?: number;
}
