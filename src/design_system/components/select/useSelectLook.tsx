/*
 * Keeps the place of a dropdown's list in a state and works out the matching look. Data goes one
 * way: the theme, the flags and the direction of the list make a style sheet, and from this sheet
 * and the same flags comes the object that the dropdown is drawn from. The caller passes `onPlace`
 * on to whatever measures the control; calling it renders again with the new place.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/design_system/components/Icon';
import { getTypographyTypeStyle } from '@/design_system/components/Typography';
import { check, chevronDownSolid, chevronUpSolid } from '@/design_system/icons';
import { textSide, useTheme, type Theme } from '@/design_system/theme';

import type { ListPlace } from './placeList';
import type { DropdownLook } from './types';

interface SelectState {
  disabled?: boolean;
  open: boolean;
  error?: boolean;
}

/** Where the list of a dropdown opens, and how the dropdown looks with it. */
export const useSelectLook = ({ disabled = false, open, error = false }: SelectState) => {
  const { theme } = useTheme();
  // Holds until the first measurement: the list hangs below the control and shows 240 of its rows.
  // The setter keeps its identity between renders, so an effect can depend on it without running
  // again.
  const [place, onPlace] = useState<ListPlace>({ direction: 'top', rowsHeight: 240 });
  const selectDirection = place.direction;

  // Both builders run again only when one of these inputs changes. `rowsHeight` is left out
  // because no style uses it: going from 240 to 190 in the same direction gives back the same
  // look.
  const look = useMemo(() => {
    const styles = getSelectMainStyles(theme, disabled, selectDirection);
    return getSelectConfig(theme, disabled, open, error, styles);
  }, [theme, disabled, open, error, selectDirection]);
  return { look, place, onPlace };
};

/** How the dropdown of `Select` and `Autocomplete` looks in its present state. */
const getSelectConfig = (
  theme: Theme,
  disabled: boolean,
  open: boolean,
  error: boolean,
  styles: ReturnType<typeof getSelectMainStyles>,
): DropdownLook => {
  const spaced = { marginStart: theme.spacingXS };
  // Applies to the arrow alone. The text of a disabled dropdown is muted in `getSelectMainStyles`
  // whether the list is open or not.
  const isClosedDisabled = disabled && !open;
  return {
    control: [
      styles.container,
      open && styles.containerActive,
      error && !open && styles.containerError,
    ],
    text: styles.text,
    searchField: { borderWidth: 1, borderColor: theme.color3, color: theme.colorTextNormal },
    list: styles.dropDownContainer,
    listItem: styles.listItemContainer,
    selectedItemLabel: styles.selectedItemLabel,
    disabledItemLabel: styles.disabledItemLabel,
    arrow: (
      <Icon
        icon={open ? chevronUpSolid : chevronDownSolid}
        iconColor={isClosedDisabled ? theme.colorTextMuted : theme.colorTextNormal}
        style={spaced}
      />
    ),
    tick: <Icon icon={check} style={spaced} />,
  };
};

/** The styles that `Select` and `Autocomplete` share. */
const getSelectMainStyles = (
  theme: Theme,
  disabled: boolean,
  selectDirection: ListPlace['direction'],
) => {
  // A list above the control is held by its bottom edge, hence "bottom". The line of a row changes
  // sides with it: top 0 and bottom 1 above the control, top 1 and bottom 0 below it.
  const standsAbove = selectDirection === 'bottom';
  return StyleSheet.create({
    container: {
      minHeight: theme.componentSizeL,
      paddingHorizontal: 7,
      borderRadius: theme.roundnessBorderRadius,
      borderColor: theme.color2,
      backgroundColor: theme.color1,
    },
    containerActive: { backgroundColor: theme.color2, borderColor: theme.color3 },
    containerError: { borderColor: theme.colorDanger },
    dropDownContainer: {
      borderWidth: 1,
      borderColor: theme.color3,
      backgroundColor: theme.color1,
    },
    text: {
      ...getTypographyTypeStyle(theme, 'controlLarge'),
      color: disabled ? theme.colorTextMuted : theme.colorTextNormal,
      textAlign: textSide.start,
    },
    listItemContainer: {
      height: theme.componentSizeL,
      paddingHorizontal: 7,
      borderColor: theme.color3,
      borderTopWidth: standsAbove ? 0 : 1,
      borderBottomWidth: standsAbove ? 1 : 0,
    },
    selectedItemLabel: { fontFamily: theme.fonts.fontFamilyBold },
    disabledItemLabel: { color: theme.colorTextMuted },
  });
};
