/*
 * Draws a selectable card with a radio mark, a picture, a title and an optional description, and
 * beside it a delete button where one is wanted. The card holds no state: `checked` and `error`
 * come in as props, and presses go out through `onPress` and `onDeletePress`. Choosing and
 * deleting are separate controls in one row, each with its own handler and its own name for screen
 * readers.
 */
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { trash } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { keys } from '@/platform/keys';

import { ButtonIcon } from './ButtonIcon';
import { Icon, type IconSource } from './Icon';
import { RadioMark } from './RadioButton';
import { Typography } from './Typography';

interface SelectBoxProps extends ViewProps, IconSource {
  title: string;
  description?: string;
  checked?: boolean;
  /**
   * Gives the border the danger colour, but a card that is also `checked` keeps the success
   * colour.
   */
  error?: boolean;
  /** Disables the delete button only. */
  disabled?: boolean;
  /**
   * Called on a press and handed to the space key too. Without it the card still renders as a
   * radio but does not dim under the finger.
   */
  onPress?: () => void;
  /**
   * Its presence alone brings the delete button and the gap between it and the card.
   */
  onDeletePress?: () => void;
  /** What screen readers call the delete button. */
  deleteLabel?: string;
}

/** A card to choose out of several, such as a payment method. */
export const SelectBox = ({
  title,
  description,
  icon,
  customSVG,
  externalSVG,
  checked = false,
  error = false,
  disabled,
  onPress,
  onDeletePress,
  deleteLabel = title,
  style,
  ...rest
}: SelectBoxProps) => {
  const styles = useStyles();
  // `rest` and `style` go to the outer row, not to the pressable card. The delete button is the
  // card's sibling, not its child, so pressing it does not choose the card as well. In the card's
  // style list `checked` has to stay after `error`, since both set the border colour and the later
  // one wins.
  return (
    <View {...rest} style={[styles.row, style]}>
      <Pressable
        role="radio"
        aria-checked={checked}
        onPress={onPress}
        {...keys.keyActions({ ' ': onPress })}
        style={({ pressed }) => [
          styles.card,
          onDeletePress && styles.besideButton,
          error && styles.invalid,
          checked && styles.checked,
          pressed && onPress && styles.pressed,
        ]}
      >
        <RadioMark checked={checked} isGreenColor />
        <Icon
          size="M"
          icon={icon}
          customSVG={customSVG}
          externalSVG={externalSVG}
          style={styles.icon}
        />
        <View style={styles.texts}>
          {/* What tells two cards of a brand apart stands at the end: a cut title would hide it. */}
          <Typography type="h1" numberOfLines={2} style={styles.title}>
            {title}
          </Typography>
          {!!description && <Typography type="bodySmall">{description}</Typography>}
        </View>
      </Pressable>
      {onDeletePress && (
        <ButtonIcon
          icon={trash}
          aria-label={deleteLabel}
          disabled={disabled}
          onPress={onDeletePress}
        />
      )}
    </View>
  );
};

/**
 * The border is 1 wide in every state and by default has the card's own background colour. An
 * error or a choice therefore only recolours it, and the content does not shift.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
    card: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 64,
      paddingHorizontal: theme.spacingXS,
      paddingVertical: 6,
      borderWidth: 1,
      borderRadius: theme.spacingXS,
      borderColor: theme.color1,
      backgroundColor: theme.color1,
    },
    besideButton: { marginEnd: theme.spacingXS },
    invalid: { borderColor: theme.colorDanger },
    checked: { borderColor: theme.colorSuccess },
    pressed: { opacity: 0.8 },
    icon: { marginEnd: theme.spacingXS },
    texts: { flex: 1 },
    title: { marginBottom: 2 },
  }),
);
