import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { useUpdateLanguageMutation } from '@/backend/profile/ProfileEndpoints';
import { languagesLabels } from '@/core/language/languagesLabels';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { Dropdown } from '@/shared/Dropdown';

/** Shows itself where the operator offers more than one language. */
export const LanguageSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const language = useAppSelector(selectUserLanguage);
  const { enabledLanguages = [] } = useSettings().translations ?? {};
  const [updateLanguage] = useUpdateLanguageMutation();
  if (enabledLanguages.length < 2) return null;

  const purpose = t('common:language-switcher-choose-language');
  return (
    <Dropdown
      name={purpose}
      placeholder={purpose}
      items={enabledLanguages.map((tag) => ({ label: languagesLabels[tag] ?? tag, value: tag }))}
      value={language}
      onChangeValue={(tag) => void updateLanguage(tag)}
      style={style}
    />
  );
};
