/*
 * Turns the theme, the state flags and a ready style sheet into the one object that a dropdown is
 * drawn from. It holds no state: it picks among the given styles and builds the arrow and the
 * tick. The styles of the control are layered, so a later entry wins over an earlier one, and the
 * error border gives way while the list is open.
 */
import type { DropdownLook } from '@/design_system/components/dropdown-picker/types';
import { Icon } from '@/design_system/components/icon';
import { check, chevronDownSolid, chevronUpSolid } from '@/design_system/icons';
import type { Theme } from '@/design_system/theme';

import type { getSelectMainStyles } from './getSelectMainStyles';

/** How the dropdown of `Select` and `Autocomplete` looks in its present state. */
export const getSelectConfig = (
  theme: Theme,
  disabled: boolean,
  open: boolean,
  error: boolean,
  styles: ReturnType<typeof getSelectMainStyles>,
): DropdownLook => {
  const spaced = { marginStart: theme.spacingXS };
  // An open list keeps its arrow in the normal colour even when disabled; only closed and disabled
  // together mute it.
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
