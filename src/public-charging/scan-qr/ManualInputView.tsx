/*
 * Lets the driver type the ID in place of scanning, with a way back to the camera where there is
 * one. Leaving the form empties the text, which the parent holds.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Button } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import { ChargerIdForm, type ChargerIdFormProps } from './ChargerIdForm';

interface ManualInputViewProps extends ChargerIdFormProps {
  goToCameraView: () => void;
  /** Where there is no camera to go back to. */
  hideBackButton: boolean;
}

/**
 * The form's props stay together, since `isDisabled` locks both the form and the back button.
 */
export const ManualInputView = ({
  goToCameraView,
  hideBackButton,
  ...form
}: ManualInputViewProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingS }}>
      <ChargerIdForm {...form} onLeave={() => form.setManualInput('')} />
      {!hideBackButton && (
        <Button type="secondary" disabled={form.isDisabled} onPress={goToCameraView}>
          {t('rfids:cancel-button')}
        </Button>
      )}
    </View>
  );
};
