import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

import { endWish } from '@/core/navigation/useWish';
import { Input } from '@/design_system/components';
import { magnifyingGlass } from '@/design_system/icons';
import { useFocusWithin } from '@/shared/focus';

import { SuggestionList, type Suggestion } from './SuggestionList';
import { usePlaceSearch } from './usePlaceSearch';

export const MapSearchTestID = {
  SearchField: 'SearchField',
  AutoCompleteDropdown: 'AutoCompleteDropdown',
} as const;

/** Takes the name of a place and leads the map there. */
export const MapSearch = () => {
  const { t } = useTranslation();
  const { isEnabled, suggestions, search, choosePlace } = usePlaceSearch();
  const [text, setText] = useState('');
  const [isInUse, setIsInUse] = useState(false);
  const focusWithin = useFocusWithin({
    onEnter() {
      setIsInUse(true);
      endWish();
    },
    onLeave: () => setIsInUse(false),
  });

  const type = (typed: string) => {
    // Some phones report a text that the app itself has set.
    if (!isEnabled || !isInUse) return;
    setText(typed);
    search(typed);
  };
  const choose = ({ place_id, description }: Suggestion) => {
    Keyboard.dismiss();
    setIsInUse(false);
    setText(description);
    choosePlace(place_id);
  };
  return (
    <View {...focusWithin}>
      <Input
        icon={magnifyingGlass}
        aria-label={t('search:search')}
        placeholder={t('search:search')}
        value={text}
        selectTextOnFocus={!!text}
        // A single line would show the end of a long name on Android.
        multiline={Platform.OS === 'android'}
        // The return key would take the suggestions away. Browsers know it by its older name.
        submitBehavior="submit"
        blurOnSubmit={false}
        onChangeText={type}
        {...focusWithin}
        testID={MapSearchTestID.SearchField}
        style={styles.field}
      />
      {isInUse && suggestions.length > 0 && (
        <SuggestionList
          suggestions={suggestions}
          onChoose={choose}
          testID={MapSearchTestID.AutoCompleteDropdown}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ field: { overflow: 'hidden' } });
