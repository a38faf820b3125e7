/*
 * Keeps the place of the list in a state and derives the look from its direction, the theme and
 * the flags. `onPlace` is the setter of that state: whoever measures the control calls it, and the
 * new direction then flows back into the styles.
 */
import { useMemo, useState } from 'react';

import type { ListPlace } from '@/design_system/components/dropdown-picker/placeList';
import { useTheme } from '@/design_system/theme';

import { getSelectConfig } from './getSelectConfig';
import { getSelectMainStyles } from './getSelectMainStyles';

interface SelectState {
  disabled?: boolean;
  open: boolean;
  error?: boolean;
}

/** Where the list of a dropdown opens, and how the dropdown looks with it. */
export const useSelectLook = ({ disabled = false, open, error = false }: SelectState) => {
  const { theme } = useTheme();
  const [place, onPlace] = useState<ListPlace>({ direction: 'top', rowsHeight: 240 });
  const selectDirection = place.direction;

  // Depends on the direction, not on the whole place, so a new `rowsHeight` alone keeps the same
  // look object.
  const look = useMemo(() => {
    const styles = getSelectMainStyles(theme, { disabled, selectDirection });
    return getSelectConfig(theme, disabled, open, error, styles);
  }, [theme, disabled, open, error, selectDirection]);
  return { look, place, onPlace };
};
