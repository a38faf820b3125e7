import type { StyleProp, ViewStyle } from 'react-native';

import { useUpdateLanguageMutation } from '@/backend/profile/ProfileEndpoints';
import { languagesLabels } from '@/core/language/languagesLabels';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';

import { LanguageSelect } from './LanguageSelect';

/** Shows itself where the operator offers more than one language. */
export const LanguageSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const language = useAppSelector(selectUserLanguage);
  const { enabledLanguages = [] } = useSettings().translations ?? {};
  const [updateLanguage] = useUpdateLanguageMutation();
  if (enabledLanguages.length < 2) return null;

  const options = enabledLanguages.map((tag) => ({
    label: languagesLabels[tag] ?? tag,
    value: tag,
  }));
  return (
    <LanguageSelect
      selectedLanguage={language}
      enabledLanguageOptions={options}
      onLanguageChange={(tag) => void updateLanguage(tag)}
      style={style}
    />
  );
};
