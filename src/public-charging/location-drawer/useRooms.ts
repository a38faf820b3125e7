import { useDeferredValue, useRef, useState } from 'react';
import type { View } from 'react-native';

import type { EVSESchema } from '@/platform/backend-client';

import { useKinds } from './useKinds';
import { useLook } from './useLook';

/** The views of EVSEs by their id as a number. */
export type EvseViews = Record<number, View | null>;

/** As many cards as a drawer needs that has just opened. */
const FIRST = 5;
/** How far around the sight cards are drawn. */
const MARGIN = 400;
/** As high as most cards are. */
const GUESS = 184;
const NOWHERE = { top: 0, bottom: 0, height: GUESS };

/** How high cards were: the first of each kind, and each one by itself. */
const heights = new Map<string, number>();

/** Which EVSEs need no card, as nobody sees them, and how much room they keep for it. */
export function useRooms(evses: EVSESchema[], isExpanded: boolean) {
  const viewsRef = useRef<EvseViews>({});
  const [sight, setSight] = useState({ seen: [0, FIRST], near: [0, FIRST] });
  // What is near waits for what is in sight, and for a finger.
  const { near } = useDeferredValue(sight);
  const isTimeToMeasure = useDeferredValue(isExpanded);
  const [focused, setFocused] = useState<EVSESchema>();

  const kindOf = useKinds(evses);
  const unknown = new Map(
    evses.filter((evse) => !heights.has(kindOf(evse))).map((evse) => [kindOf(evse), evse]),
  );
  const focus = evses.findIndex(({ id }) => id === focused?.id);
  const drawn = new Set([
    ...evses.slice(...sight.seen),
    ...evses.slice(...near),
    // Keys lead from the focus to its neighbours, however fast they are pressed.
    ...(focus < 0 ? [] : evses.slice(Math.max(0, focus - 1), focus + 2)),
    // One of each kind, wherever it stands: from then on all others are in their places.
    ...(isTimeToMeasure ? unknown.values() : []),
  ]);

  const look = (top: number, bottom: number) => {
    const boxOf = ({ id }: EVSESchema) =>
      viewsRef.current[Number(id)]?.getBoundingClientRect() ?? NOWHERE;
    // Browsers take all places from a screen that is hidden.
    if (evses.every((evse) => boxOf(evse).height === 0)) return;

    drawn.forEach((evse) => {
      const { height } = boxOf(evse);
      heights.set(kindOf(evse) + evse.id, height);
      if (unknown.has(kindOf(evse))) heights.set(kindOf(evse), height);
    });
    const findWithin = (margin: number) => [
      findFirst(evses, (evse) => boxOf(evse).bottom > top - margin),
      findFirst(evses, (evse) => boxOf(evse).top > bottom + margin),
    ];
    const found = { seen: findWithin(0), near: findWithin(MARGIN) };
    const hasLearnt = [...unknown.keys()].some((kind) => heights.has(kind));
    if (hasLearnt || JSON.stringify(found) !== JSON.stringify(sight)) setSight(found);
  };
  useLook(look, isExpanded);

  return {
    viewsRef,
    onFocus: setFocused,
    arePlaced: unknown.size === 0,
    /** Undefined where the card itself is drawn. */
    roomOf(evse: EVSESchema) {
      if (drawn.has(evse)) return undefined;
      return heights.get(kindOf(evse) + evse.id) ?? heights.get(kindOf(evse)) ?? GUESS;
    },
  };
}

/** The place in a list from which on all fit. */
function findFirst<Value>(values: Value[], fits: (value: Value) => boolean) {
  let start = 0;
  let end = values.length;
  while (start < end) {
    const middle = (start + end) >> 1;
    if (fits(values[middle]!)) end = middle;
    else start = middle + 1;
  }
  return start;
}
