import { Button, type ButtonProps } from '@/design_system/components';
import { circleBoltSolid, power } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { hexToRgba } from '@/design_system/theme/hexToRgba';

interface StartButtonProps {
  isLoading: boolean;
  /** What becomes of the charge that this button has begun. */
  loadingText?: string;
  disabled: boolean;
  label: string;
  onPress: () => void;
}

/** Starts at full power and price. */
export const StartSessionButton = (props: StartButtonProps) => (
  <StartButton {...props} leftIcon={power} />
);

interface StartOptimizedSessionButtonProps extends StartButtonProps {
  isTariffOptimized: boolean;
}

export const StartOptimizedSessionButton = ({
  isTariffOptimized,
  ...rest
}: StartOptimizedSessionButtonProps) => (isTariffOptimized ? <EcoStartButton {...rest} /> : null);

interface StartOptimizedOffPeakSessionButtonProps extends StartButtonProps {
  isTariffOptimizedOffPeak: boolean;
}

export const StartOptimizedOffPeakSessionButton = ({
  isTariffOptimizedOffPeak,
  ...rest
}: StartOptimizedOffPeakSessionButtonProps) =>
  isTariffOptimizedOffPeak ? <EcoStartButton {...rest} /> : null;

const DIMMED = 0.55;

/** Starts at the lower price. */
const EcoStartButton = (props: StartButtonProps) => {
  const { theme } = useTheme();
  // The label is white in every theme, and the green of dark themes is light.
  const green =
    theme.theme === 'LIGHT' ? theme.colorSuccess : hexToRgba(theme.colorSuccess, DIMMED);
  return <StartButton {...props} leftIcon={circleBoltSolid} gradient={[green, green]} />;
};

type LookProps = Pick<ButtonProps, 'leftIcon' | 'gradient'>;

const StartButton = ({ label, ...rest }: StartButtonProps & LookProps) => {
  const { theme } = useTheme();
  return (
    <Button {...rest} style={{ marginBottom: theme.spacingS }}>
      {label}
    </Button>
  );
};
