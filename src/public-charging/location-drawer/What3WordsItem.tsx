import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { Item } from '@/design_system/components';
import { showAlert } from '@/platform/alert';
import { openURL } from '@/shared/openURL';

import { InfoButton } from './InfoButton';

const EXPLANATION = 'https://what3words.com/about';

interface What3WordsItemProps {
  what3words_address: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An address of three words, and what that is. */
export const What3WordsItem = ({ what3words_address, style, testID }: What3WordsItemProps) => {
  const { t } = useTranslation();
  const explain = () =>
    showAlert(t('location:what-are-these-3-label'), t('location:what-are-these-3-description'), [
      { text: t('message:ok') },
      {
        text: t('message:learn-more'),
        style: 'cancel',
        onPress: () => void openURL(EXPLANATION).catch(() => {}),
      },
    ]);
  return (
    <Item
      title={what3words_address}
      rightElement={<InfoButton onPress={explain} />}
      testID={testID}
      style={style}
    />
  );
};
