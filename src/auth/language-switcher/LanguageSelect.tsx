/*
 * Wraps the design system's select for choosing a language. The caller owns the selected language
 * and the list, while only the open state lives here, so a choice is merely reported through
 * `onLanguageChange`.
 */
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
  // Names the control and also stands in as placeholder, but only where the caller gives none.
  const purpose = t('common:language-switcher-choose-language');
  return (
    <Select
      name={purpose}
      placeholder={placeholder ?? purpose}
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
