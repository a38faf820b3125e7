/*
 * Keeps which location the drawer shows and how far it is open. A call of showLocation stores the
 * id, then opens or expands the drawer through its ref from a timer; the drawer reports back
 * through onSnap, and its index drives the back button and the scrolling to a target. A change of
 * the map filters closes the drawer and voids the selection.
 */
import { useEffect, useRef, useState } from 'react';

import { selectMapFilters } from '@/backend/map';
import { useBackButton } from '@/core/navigation/useBackButton';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import type { BottomDrawerHandle } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';
import type { BottomSheetMethods } from '@/platform/sheet';

import { useDrawerScroll, type ScrollTarget } from './useDrawerScroll';

const CLOSED = -1;
export const AT_HEADER = 0;
const EXPANDED = 1;

/** Which location the drawer is about, and how far it is open. */
export function useLocationDrawer() {
  const filters = useAppSelector(selectMapFilters);
  const { isDirectEvseListingEnabled } = useSettings().features?.pins ?? {};
  // Other filters may have taken the location off the map.
  const [selection, setSelection] = useState<{ id: Identifier; filters: object }>();
  // Compared by identity: a new filters object drops the id in the very render that brings it,
  // before the effect below closes the drawer.
  const locationId = selection?.filters === filters ? selection.id : undefined;
  const [snapIndex, setSnapIndex] = useState(CLOSED);

  const drawerRef = useRef<BottomDrawerHandle>(null);
  const sheetRef = useRef<BottomSheetMethods>(null);
  const { aimAt, ...views } = useDrawerScroll();
  const { reveal } = views;
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    drawerRef.current?.close();
    // Stops an opening still waiting in its timer when the filters change or the screen goes.
    return () => clearTimeout(opening.current);
  }, [filters]);

  useBackButton(() => drawerRef.current?.close(), snapIndex !== CLOSED);

  function expandTo(target: ScrollTarget) {
    aimAt(target);
    drawerRef.current?.expand();
    // Already at 1, there may be no snap to wait for; otherwise onSnap reveals the target on
    // arrival.
    if (snapIndex === EXPANDED) reveal();
  }

  return {
    drawerRef,
    sheetRef,
    ...views,
    locationId,
    snapIndex,
    onSnap(index: number) {
      setSnapIndex(index);
      if (index === EXPANDED) reveal();
    },
    showEvse: expandTo,
    showLocation(id: Identifier) {
      setSelection({ id, filters });
      // A second press before the timer fires replaces the first one's opening.
      clearTimeout(opening.current);
      // The drawer opens as far as its header is high: that is drawn first.
      opening.current = setTimeout(() => {
        if (isDirectEvseListingEnabled) expandTo('zones');
        else drawerRef.current?.open();
      });
    },
  };
}
