import { useEffect, useState } from 'react';

import { Button, type ButtonProps } from '@/design_system/components';
import { circleCheckSolid } from '@/design_system/icons';

interface ConfirmButtonProps extends ButtonProps {
  /** All that the driver agrees to. */
  terms: string;
}

/** In milliseconds. In less, nobody reads that something costs more than before. */
const GLANCE = 700;

/** Takes no press just when the terms have changed: it was meant for the earlier ones. */
export const ConfirmButton = ({ terms, disabled, ...rest }: ConfirmButtonProps) => {
  const [seen, setSeen] = useState(terms);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(terms), GLANCE);
    return () => clearTimeout(timer);
  }, [terms]);

  return <Button leftIcon={circleCheckSolid} disabled={disabled || terms !== seen} {...rest} />;
};
