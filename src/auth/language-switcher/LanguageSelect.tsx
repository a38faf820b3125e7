import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { Select } from '@/design_system/components';

interface LanguageSelectProps {
  selectedLanguage: string;
  enabledLanguageOptions: { label: string; value: string }[];
  onLanguageChange: (tag: string) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

export const LanguageSelect = ({
  selectedLanguage,
  enabledLanguageOptions,
  onLanguageChange,
  placeholder,
  style,
}: LanguageSelectProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Select
      placeholder={placeholder ?? t('common:language-switcher-choose-language')}
      items={enabledLanguageOptions}
      value={selectedLanguage}
      open={isOpen}
      setOpen={setIsOpen}
      onChangeValue={onLanguageChange}
      closeOnOutsideClick
      style={style}
    />
  );
};
