import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { selectMapFilters } from '@/backend/map';
import { useAppSelector } from '@/core/store';
import type { BottomDrawerHandle } from '@/design_system/components';
import { takeBackButton } from '@/platform/back-button';
import type { Identifier } from '@/platform/backend-client';
import type { BottomSheetMethods, BottomSheetScrollViewMethods } from '@/platform/sheet';
import { useSettings } from '@/shared';

import type { EvseViews } from './ZoneEvse';

const CLOSED = -1;
export const AT_HEADER = 0;
const EXPANDED = 1;

/** Which location the drawer is about, how far it is open, and what is brought into sight there. */
export function useLocationDrawer() {
  const filters = useAppSelector(selectMapFilters);
  const { isDirectEvseListingEnabled } = useSettings().features?.pins ?? {};
  // Other filters may have taken the location off the map.
  const [selection, setSelection] = useState<{ id: Identifier; filters: object }>();
  const locationId = selection?.filters === filters ? selection.id : undefined;
  const [snapIndex, setSnapIndex] = useState(CLOSED);

  const drawerRef = useRef<BottomDrawerHandle>(null);
  const sheetRef = useRef<BottomSheetMethods>(null);
  const scrollViewRef = useRef<BottomSheetScrollViewMethods>(null);
  const topRef = useRef<View>(null);
  const zonesRef = useRef<View>(null);
  const viewRecordRef = useRef<EvseViews>({});
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** An EVSE by its id, or all of them; waits until the drawer is expanded. */
  const wanted = useRef<number | 'zones'>(undefined);

  useEffect(() => {
    drawerRef.current?.close();
    return () => clearTimeout(opening.current);
  }, [filters]);

  const isOpen = snapIndex !== CLOSED;
  useFocusEffect(
    useCallback(
      () => (isOpen ? takeBackButton(() => drawerRef.current?.close()) : undefined),
      [isOpen],
    ),
  );

  function reveal() {
    const target =
      wanted.current === 'zones' ? zonesRef.current : viewRecordRef.current[wanted.current ?? -1];
    wanted.current = undefined;
    if (!target) return;
    topRef.current?.measureInWindow((_x, start) =>
      target.measureInWindow((_left, place) =>
        scrollViewRef.current?.scrollTo({ y: place - start, animated: true }),
      ),
    );
  }

  function expandTo(target: number | 'zones') {
    wanted.current = target;
    drawerRef.current?.expand();
    if (snapIndex === EXPANDED) reveal();
  }

  return {
    drawerRef,
    sheetRef,
    scrollViewRef,
    topRef,
    zonesRef,
    viewRecordRef,
    locationId,
    snapIndex,
    onSnap(index: number) {
      setSnapIndex(index);
      if (index === EXPANDED) reveal();
    },
    showEvse: expandTo,
    showLocation(id: Identifier) {
      setSelection({ id, filters });
      clearTimeout(opening.current);
      // The drawer opens as far as its header is high: that is drawn first.
      opening.current = setTimeout(() => {
        if (isDirectEvseListingEnabled) expandTo('zones');
        else drawerRef.current?.open();
      });
    },
  };
}
