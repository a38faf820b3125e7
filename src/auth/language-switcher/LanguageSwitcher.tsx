/*
 * Lets the user pick one of the operator's languages. The settings decide what is offered, the
 * store says which language is current, and a choice goes out as a mutation. The dropdown
 * therefore shows another language only once the store holds it.
 */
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
  const { enabledLanguages = [], defaultLanguage = '' } = useSettings().translations ?? {};
  const [updateLanguage] = useUpdateLanguageMutation();
  // The operator's own can be chosen even where he has forgotten to offer it.
  const offered = Object.keys(languagesLabels).filter(
    (tag) => tag === defaultLanguage || enabledLanguages.includes(tag),
  );
  // One language is no choice: a default that is also the only enabled tag gives a list of one,
  // and nothing is drawn. The return has to stay below the hooks, which must run in the same order
  // on each render.
  if (offered.length < 2) return null;

  const purpose = t('common:language-switcher-choose-language');
  return (
    <Dropdown
      name={purpose}
      placeholder={purpose}
      items={offered.map((tag) => ({ label: languagesLabels[tag]!, value: tag }))}
      value={language}
      onChangeValue={(tag) => void updateLanguage(tag)}
      style={style}
    />
  );
};
