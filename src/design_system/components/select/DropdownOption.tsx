/*
 * Draws one row of an open dropdown, with its icon, its label and a tick if it is chosen. It keeps
 * no state: the list tells it whether it is chosen or active, and a press goes back through
 * onPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { themedStyles } from '@/design_system/theme';

import type { DropdownItem, DropdownLook } from './types';

interface DropdownOptionProps {
  /**
   * The list's aria-activedescendant points to this id while the row is active.
   */
  id: string;
  /**
   * The value's type doesn't matter here, since only the label, the icon and the disabled mark are
   * read.
   */
  item: DropdownItem<unknown>;
  isSelected: boolean;
  /** Chosen by the keys, not yet picked. */
  isActive: boolean;
  /** Lies at the edge of the list, which has a line of its own. */
  isAtEdge: boolean;
  look: DropdownLook;
  onPress: () => void;
}

/** One entry of an open dropdown. */
export const DropdownOption = ({
  id,
  item: { label, icon, disabled },
  isSelected,
  isActive,
  isAtEdge,
  look,
  onPress,
}: DropdownOptionProps) => {
  const styles = useStyles();
  // Later styles win, so atEdge must follow the look's own row style to hide its line. The row
  // stays out of the tab order because the focus belongs to the list or its search field.
  return (
    <Pressable
      id={id}
      role="option"
      aria-selected={isSelected}
      tabIndex={-1}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        look.listItem,
        isAtEdge && styles.atEdge,
        isActive && styles.active,
        pressed && styles.pressed,
      ]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <Typography
        numberOfLines={1}
        style={[
          styles.label,
          look.text,
          isSelected && look.selectedItemLabel,
          disabled && look.disabledItemLabel,
        ]}
      >
        {label}
      </Typography>
      {isSelected && look.tick}
    </Pressable>
  );
};

/**
 * The line at the edge loses its colour, not its width, so the row's content keeps the same room
 * as in the others.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    option: { flexDirection: 'row', alignItems: 'center' },
    atEdge: { borderColor: 'transparent' },
    active: { backgroundColor: theme.color2 },
    pressed: { opacity: 0.5 },
    icon: { marginEnd: theme.spacingXS },
    label: { flex: 1 },
  }),
);
