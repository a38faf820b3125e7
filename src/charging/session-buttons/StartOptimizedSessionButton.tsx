import { EcoStartButton } from './EcoStartButton';
import type { StartButtonProps } from './StartButtonProps';

interface StartOptimizedSessionButtonProps extends StartButtonProps {
  isTariffOptimized: boolean;
}

export const StartOptimizedSessionButton = ({
  isTariffOptimized,
  ...rest
}: StartOptimizedSessionButtonProps) => (isTariffOptimized ? <EcoStartButton {...rest} /> : null);
