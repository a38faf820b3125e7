/*
 * Lays a ToggleSwitch inside a ChoiceControl, which takes the shared choice props and the press.
 */
import {
  ChoiceControl,
  type ChoiceProps,
} from '@/design_system/components/choice-control/ChoiceControl';
import { useTheme } from '@/design_system/theme';

import { ToggleSwitch, type ToggleSize } from './ToggleSwitch';

interface ToggleProps extends ChoiceProps {
  size?: ToggleSize;
  /**
   * Gets the state to move to, not the present one: with checked false it is called with true.
   */
  onPress?: (isActive: boolean) => void;
}

/** A sliding switch. The caller keeps the state. */
export const Toggle = ({ size = 'L', onPress, ...rest }: ToggleProps) => {
  // Read from rest without being removed, so ChoiceControl receives them too.
  const { checked = false, disabled = false } = rest;
  const { theme } = useTheme();
  return (
    <ChoiceControl
      {...rest}
      role="switch"
      height={size === 'L' ? theme.componentSizeL : theme.componentSizeM}
      onPress={onPress && (() => onPress(!checked))}
    >
      <ToggleSwitch size={size} checked={checked} disabled={disabled} />
    </ChoiceControl>
  );
};
