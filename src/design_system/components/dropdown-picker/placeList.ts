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
  /** Lower end of what can be seen. */
  end: number;
  /** Height of the rows that should be seen. */
  rowsHeight: number;
  /** Height that the list needs besides its rows. */
  frameHeight: number;
}

/** Opens a list downwards, unless more of it can be seen above the control. */
export const placeList = ({ top, bottom, end, rowsHeight, frameHeight }: Room): ListPlace => {
  const above = top - frameHeight;
  const below = end - bottom - frameHeight;
  const isBelow = below >= Math.min(rowsHeight, above);
  return {
    direction: isBelow ? 'top' : 'bottom',
    rowsHeight: Math.min(rowsHeight, isBelow ? below : above),
  };
};
