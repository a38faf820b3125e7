/*
 * Shows a line of text with a cancel button at its right. It holds no state: the parent says
 * whether a cancellation is running and carries it out in onPress. While it runs the button is
 * disabled, so a second press cannot send another.
 */
import { useTranslation } from 'react-i18next';

import { Button, Item } from '@/design_system/components';
import { circleXmarkSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

interface CancelReservationButtonProps {
  isLoading: boolean;
  /** What is kept for the driver, and for how long. */
  buttonText: string;
  loadingText: string;
  onPress: () => void;
}

export const CancelReservationButton = ({
  isLoading,
  buttonText,
  loadingText,
  onPress,
}: CancelReservationButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <Item
      title={buttonText}
      rightElement={
        <Button
          type="secondary"
          size="M"
          leftIcon={circleXmarkSolid}
          isLoading={isLoading}
          loadingText={loadingText}
          disabled={isLoading}
          onPress={onPress}
        >
          {t('reservation:cancel-button')}
        </Button>
      }
      style={{ marginBottom: theme.spacingS }}
    />
  );
};
