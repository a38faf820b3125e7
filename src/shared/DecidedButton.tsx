import { useTranslation } from 'react-i18next';

import type { Decision } from '@/core/api/decidedBy';
import { Button, type ButtonProps } from '@/design_system/components';

interface DecidedButtonProps<Known> extends Omit<ButtonProps, 'onPress'> {
  /** See `decidedBy`. */
  decision: Decision<Known>;
  /** Gets what was read for it. */
  onPress: (known: Known) => void;
}

/** Spends or binds: it takes no press before all is known that it is decided by, and reads again what has failed. */
export const DecidedButton = <Known,>({
  decision: { currentData, isError, isLoading, refetch },
  disabled,
  onPress,
  children,
  ...rest
}: DecidedButtonProps<Known>) => {
  const { t } = useTranslation();
  if (isError) {
    return (
      <Button type={rest.type} size={rest.size} style={rest.style} onPress={() => void refetch()}>
        {t('common:generic-error.retry-button')}
      </Button>
    );
  }
  return (
    <Button
      {...rest}
      isLoading={rest.isLoading || isLoading}
      // What hasn't come yet forbids nothing.
      disabled={disabled && !isLoading}
      onPress={() => currentData !== undefined && onPress(currentData)}
    >
      {children}
    </Button>
  );
};
