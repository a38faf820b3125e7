import { useEffect, useState } from 'react';

import { decidedBy, type Decision } from '@/core/api/decidedBy';
import type { ButtonProps } from '@/design_system/components';
import { circleCheckSolid } from '@/design_system/icons';

import { DecidedButton } from './DecidedButton';

interface ConfirmButtonProps extends Omit<ButtonProps, 'onPress'> {
  /** All that the driver agrees to. */
  terms: string;
  /** What it is decided by, beside the terms. */
  decision?: Decision<unknown>;
  onPress: () => void;
}

const decided = decidedBy({});

/** In milliseconds. In less, nobody reads that something costs more than before. */
const GLANCE = 700;

/** Takes no press just when the terms have changed: it was meant for the earlier ones. */
export const ConfirmButton = ({
  terms,
  decision = decided,
  disabled,
  onPress,
  ...rest
}: ConfirmButtonProps) => {
  const [seen, setSeen] = useState(terms);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(terms), GLANCE);
    return () => clearTimeout(timer);
  }, [terms]);

  return (
    <DecidedButton
      leftIcon={circleCheckSolid}
      decision={decision}
      disabled={disabled || terms !== seen}
      onPress={() => onPress()}
      {...rest}
    />
  );
};
