/*
 * Shows up to two switches, each only if the operator's settings call for it: consent to news and
 * promotions, and messages within the app. The first is kept by the backend, so its position comes
 * in as a prop and a change goes out as a mutation. The second is kept in UserStorage on the
 * device. Both are drawn by the same Switch, which holds no state.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { useUpdateNewsAndPromotionsMutation } from '@/backend/profile';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { selectDefaultLanguage, selectUserLanguage } from '@/core/settings/settingsSlice';
import { useSettings } from '@/core/settings/useSettings';
import { UserStorage } from '@/core/storage';
import { useAppSelector } from '@/core/store';
import { Icon, Item, Toggle, Typography, useToast } from '@/design_system/components';
import { bookSparkles, chartBar, type IconDefinition } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { ChevronLink } from '@/shared/ChevronLink';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { DEFAULT_LANGUAGE } from '@/translations';

/** What only a signed-in driver can set. */
export const UserSettings = ({ wantsNews }: { wantsNews: boolean }) => {
  const { features, oneSignal } = useSettings();
  // One trigger with a truthy value is enough; without oneSignal or its triggers the list is empty
  // and the switch stays away.
  const hasMessages = Object.values(oneSignal?.triggers ?? {}).some(Boolean);
  return (
    <>
      {!!features?.userSettings?.newsAndPromoVersionId && (
        <NewsAndPromotions isWanted={wantsNews} />
      )}
      {hasMessages && <InAppMessages />}
    </>
  );
};

const NewsAndPromotions = ({ isWanted }: { isWanted: boolean }) => {
  const { showErrorToast } = useToast();
  const { navigate } = useAppNavigation();
  const { newsAndPromoTitles, newsAndPromoConsents, newsAndPromoUrls } =
    useSettings().features?.userSettings ?? {};
  const [update] = useUpdateNewsAndPromotionsMutation();
  const language = useAppSelector(selectUserLanguage);
  const operatorLanguage = useAppSelector(selectDefaultLanguage);
  // Takes the first text that isn't empty: the driver's language, then the operator's, then the
  // app's default. With 'fr' chosen, 'de' as the operator's and texts for 'de' and 'en', the
  // German one is shown.
  const inLanguage = (texts?: Record<string, string> | null) =>
    [language, operatorLanguage, DEFAULT_LANGUAGE].map((tag) => texts?.[tag]).find(Boolean);
  const change = async (isOn: boolean) => {
    const { error } = await update(isOn);
    const message = getFailureMessage(error);
    // The switch has no local copy to set back after a failure: it goes on showing isWanted.
    if (message) showErrorToast(message);
  };
  const title = inLanguage(newsAndPromoTitles);
  // May be the page of a fallback language. It is still handed to the terms screen under the
  // driver's own language tag.
  const address = inLanguage(newsAndPromoUrls);
  const consent = inLanguage(newsAndPromoConsents);
  // Nobody agrees to what he can't read.
  if (!consent) return null;

  return (
    <View>
      {title && address && (
        <ChevronLink
          title={title}
          onPress={() =>
            navigate(ScreenName.TermsOfService, { term: { title, urls: { [language]: address } } })
          }
        />
      )}
      <Switch
        icon={chartBar}
        title={consent}
        isOn={isWanted}
        onChange={(isOn) => void change(isOn)}
      />
    </View>
  );
};

const InAppMessages = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // The getter itself is passed, not its result, so storage is read on the first render only.
  const [isOn, setIsOn] = useState(UserStorage.getUserShouldSeeOneSignalMessages);
  // Writes to both places: storage keeps the choice for later, and the state makes this switch
  // render again.
  const change = (shouldSee: boolean) => {
    UserStorage.setUserShouldSeeOneSignalMessages(shouldSee);
    setIsOn(shouldSee);
  };
  return (
    <View>
      <Typography type="bodySmall" style={{ marginStart: theme.spacingXS, marginBottom: 2 }}>
        {t('settings:messages')}
      </Typography>
      <Switch
        icon={bookSparkles}
        title={t('settings:show-charging-wizard-label')}
        isOn={isOn}
        onChange={change}
      />
    </View>
  );
};

interface SwitchProps {
  icon: IconDefinition;
  title: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

const Switch = ({ icon, title, isOn, onChange }: SwitchProps) => (
  <Item
    leftElement={<Icon icon={icon} size="M" />}
    title={title}
    rightElement={<Toggle size="M" aria-label={title} checked={isOn} onPress={onChange} />}
  />
);
