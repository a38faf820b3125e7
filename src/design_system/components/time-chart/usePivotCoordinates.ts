import { useCallback, useState } from 'react';

import type { Pivot } from './types';

/** Keeps a pivot. The same one told again causes no new drawing. */
export const usePivotCoordinates = () => {
  const [pivot, setPivot] = useState<Pivot>();
  const updatePivot = useCallback(
    (next?: Pivot) => setPivot((stored) => (areEqual(stored, next) ? stored : next)),
    [],
  );
  return [pivot, updatePivot] as const;
};

// A later point can stand in the same place: at the end of an axis that grows with it.
const areEqual = (one?: Pivot, other?: Pivot) =>
  one?.coordinates.x === other?.coordinates.x &&
  one?.coordinates.y === other?.coordinates.y &&
  one?.item.value === other?.item.value &&
  Number(one?.item.time) === Number(other?.item.time);
