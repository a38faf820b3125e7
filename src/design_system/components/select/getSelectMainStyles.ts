/*
 * Builds the style sheet of the control and its list from the theme and two facts: whether the
 * dropdown is disabled, and to which side its list opens. The first mutes the text, the second
 * moves the line between rows to their other edge. The remaining styles follow from the theme
 * alone.
 */
import { StyleSheet } from 'react-native';

import type { ListPlace } from '@/design_system/components/dropdown-picker/placeList';
import { getTypographyTypeStyle } from '@/design_system/components/typography';
import { textSide, type Theme } from '@/design_system/theme';

interface SelectState {
  disabled?: boolean;
  selectDirection: ListPlace['direction'];
}

/** The styles that `Select` and `Autocomplete` share. */
export const getSelectMainStyles = (theme: Theme, { disabled, selectDirection }: SelectState) => {
  // The direction names the edge that the list is held by, so "bottom" is a list above the
  // control. Its rows then have their line at the bottom; in a list that hangs below, they have it
  // at the top.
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
