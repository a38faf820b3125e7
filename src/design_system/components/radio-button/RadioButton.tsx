import {
  ChoiceControl,
  type ChoiceProps,
} from '@/design_system/components/choice-control/ChoiceControl';

import { RadioMark } from './RadioMark';

interface RadioButtonProps extends ChoiceProps {
  /** Success colours in place of primary ones. */
  isGreenColor?: boolean;
  onPress?: () => void;
}

/** One choice out of several. The caller keeps the state. */
export const RadioButton = ({ isGreenColor, onPress, ...rest }: RadioButtonProps) => (
  <ChoiceControl {...rest} role="radio" height={44} onPress={onPress && (() => onPress())}>
    <RadioMark checked={rest.checked} disabled={rest.disabled} isGreenColor={isGreenColor} />
  </ChoiceControl>
);
