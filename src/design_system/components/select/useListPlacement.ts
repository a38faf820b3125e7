/*
 * Measures the control in the window while the dropdown is open, lets `placeList` choose a side
 * and a height, and hands the answer to the caller through `onPlace`. Nothing is returned or kept
 * here, so the caller has to store the place.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useLayoutEffect, type RefObject } from 'react';
import { useWindowDimensions, type View } from 'react-native';

import { expectedKeyboardHeight } from '@/platform/keyboard';

import { placeList, type ListPlace } from './placeList';

interface ListPlacement {
  open: boolean;
  /** The search field brings up the keyboard. */
  searchable: boolean;
  rowsHeight: number;
  frameHeight: number;
  onPlace: (place: ListPlace) => void;
}

/** Finds the place of a dropdown's list each time that it opens. */
export const useListPlacement = (
  control: RefObject<View | null>,
  { open, searchable, rowsHeight, frameHeight, onPlace }: ListPlacement,
) => {
  const { height } = useWindowDimensions();
  // Where no header height is provided, the visible part starts at the top of the window.
  const start = useContext(HeaderHeightContext) ?? 0;

  // While the list is open, a change of any dependency measures again. `onPlace` should therefore
  // keep its identity: a new function on each render would place the list anew after each render.
  useLayoutEffect(() => {
    if (!open) return;
    const end = height - (searchable ? expectedKeyboardHeight(height) : 0);
    control.current?.measureInWindow((_x, top, _width, controlHeight) => {
      const bottom = top + controlHeight;
      onPlace(placeList({ top, bottom, start, end, rowsHeight, frameHeight }));
    });
  }, [control, open, searchable, height, start, rowsHeight, frameHeight, onPlace]);
};
