/*
 * Shows the field and the button for typing a charger's ID. The text lives with the parent, which
 * gets each change and starts the lookup; the button and the keyboard's go key lead to the same
 * handler.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Button, Input } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { useFocusWithin } from '@/shared/focus';

export interface ChargerIdFormProps {
  isLoading: boolean;
  isDisabled: boolean;
  manualInput: string;
  setManualInput: (text: string) => void;
  onEnter: () => void;
}

/**
 * Leaving is up to the parent: ManualInputView empties the text then, NoAccessView passes nothing
 * and so keeps it.
 */
interface Props extends ChargerIdFormProps {
  /** The driver has turned to something else. */
  onLeave?: () => void;
}

export const ChargerIdForm = ({
  isLoading,
  isDisabled,
  manualInput,
  setManualInput,
  onEnter,
  onLeave,
}: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const focusWithin = useFocusWithin({
    onLeave() {
      // Some phones take the focus from a field while its code is looked up.
      if (!isDisabled) onLeave?.();
    },
  });
  // Spaces alone count as empty. The go key has to check this itself, as the disabled button
  // doesn't hold it back.
  const isEmpty = !manualInput.trim();

  return (
    <View {...focusWithin} style={{ gap: theme.spacingS }}>
      <Input
        label={t('scanqr:enter-id-to-start-session-description')}
        placeholder={t('enterCode:label.code')}
        value={manualInput}
        onChangeText={setManualInput}
        disabled={isDisabled}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        submitBehavior="submit"
        onSubmitEditing={() => !isEmpty && onEnter()}
        {...focusWithin}
      />
      <Button isLoading={isLoading} disabled={isDisabled || isEmpty} onPress={onEnter}>
        {t('enterCode:button')}
      </Button>
    </View>
  );
};
