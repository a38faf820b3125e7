export interface StartButtonProps {
  /** A start from this button is on its way, or waits for the car. */
  isLoading: boolean;
  disabled: boolean;
  label: string;
  onPress: () => void;
}
