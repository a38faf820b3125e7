export interface ListPlace {
  /** "top": the list hangs below the control by its top edge; "bottom": it stands above it. */
  direction: 'top' | 'bottom';
  /** Of the rows that are seen at a time. */
  rowsHeight: number;
}

interface Room {
  /** Edges of the control in the window. */
  top: number;
  bottom: number;
  /** Ends of what can be seen. */
  start: number;
  end: number;
  /** Height of the rows that should be seen. */
  rowsHeight: number;
  /** Height that the list needs besides its rows. */
  frameHeight: number;
}

/** A window without room still shows two rows. */
const SMALLEST_HEIGHT = 88;

/** Opens a list downwards, unless more of it can be seen above the control. */
export const placeList = ({
  top,
  bottom,
  start,
  end,
  rowsHeight,
  frameHeight,
}: Room): ListPlace => {
  const above = top - start - frameHeight;
  const below = end - bottom - frameHeight;
  const isBelow = below >= Math.min(rowsHeight, above);
  return {
    direction: isBelow ? 'top' : 'bottom',
    rowsHeight: Math.min(rowsHeight, Math.max(isBelow ? below : above, SMALLEST_HEIGHT)),
  };
};
