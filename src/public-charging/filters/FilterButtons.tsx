import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/design_system/components';
import { circleCheckSolid, filterXmark } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

export type FilterWork = 'apply' | 'clear';

interface FilterButtonsProps {
  isChanged: boolean;
  busyWith?: FilterWork;
  onApply: () => void;
  onClear: () => void;
}

/** Whatever is set, the way on is at hand. */
export const FilterButtons = ({ isChanged, busyWith, onApply, onClear }: FilterButtonsProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.buttons}>
      <Button
        leftIcon={circleCheckSolid}
        disabled={!isChanged || !!busyWith}
        isLoading={busyWith === 'apply'}
        onPress={onApply}
      >
        {t('filters:apply')}
      </Button>
      <Button
        type="secondary"
        leftIcon={filterXmark}
        disabled={!!busyWith}
        isLoading={busyWith === 'clear'}
        onPress={onClear}
      >
        {t('filters:clear')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    buttons: {
      gap: theme.spacingXS,
      paddingHorizontal: theme.spacingS,
      paddingVertical: theme.spacingXS,
      borderTopWidth: 1,
      borderColor: theme.color2,
    },
  }),
);
