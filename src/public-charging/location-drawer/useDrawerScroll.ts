import { useCallback, useRef } from 'react';
import type { View } from 'react-native';

import type { BottomSheetScrollViewMethods } from '@/platform/sheet';

import type { EvseViews } from './useRooms';

/** An EVSE by its id, or all of them. */
export type ScrollTarget = number | 'zones';

/** On the way there nobody could read the cards that fly past. */
const FAR = 2000;

/** Brings charging points into sight once the drawer is expanded. */
export function useDrawerScroll() {
  const scrollViewRef = useRef<BottomSheetScrollViewMethods>(null);
  const topRef = useRef<View>(null);
  const zonesRef = useRef<View>(null);
  const viewRecordRef = useRef<EvseViews>({});
  const wanted = useRef<ScrollTarget>(undefined);

  /** Or waits until it is in its place. */
  const reveal = useCallback(() => {
    const target =
      wanted.current === 'zones' ? zonesRef.current : viewRecordRef.current[wanted.current ?? -1];
    if (!target) return;
    wanted.current = undefined;
    topRef.current?.measureInWindow((_x, start) =>
      target.measureInWindow((_left, place) => {
        const y = place - start;
        scrollViewRef.current?.scrollTo({ y, animated: y < FAR });
      }),
    );
  }, []);

  return {
    scrollViewRef,
    topRef,
    zonesRef,
    viewRecordRef,
    aimAt(target: ScrollTarget) {
      wanted.current = target;
    },
    reveal,
  };
}
