import { EcoStartButton } from './EcoStartButton';
import type { StartButtonProps } from './StartButtonProps';

interface StartOptimizedOffPeakSessionButtonProps extends StartButtonProps {
  isTariffOptimizedOffPeak: boolean;
}

export const StartOptimizedOffPeakSessionButton = ({
  isTariffOptimizedOffPeak,
  ...rest
}: StartOptimizedOffPeakSessionButtonProps) =>
  isTariffOptimizedOffPeak ? <EcoStartButton {...rest} /> : null;
