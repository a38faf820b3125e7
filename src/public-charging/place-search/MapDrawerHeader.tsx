import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { selectMapFilters } from '@/backend/map';
import { useAppSelector } from '@/core/store';
import { ButtonIcon, TopBar } from '@/design_system/components';
import { barsSolid, filterSolid } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

import { MapSearch } from './MapSearch';

export const MapDrawerHeader = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  const hasFilters = useAppSelector((state) => Object.keys(selectMapFilters(state)).length > 0);
  const openFilters = () => navigation.dispatch(DrawerActions.openDrawer());
  // The map's own drawer holds its filters: the menu belongs to the navigators above.
  const openMenu = () => navigation.getParent()?.dispatch(DrawerActions.openDrawer());
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.bar}>
      <TopBar
        filled
        leftElement={
          <ButtonIcon icon={barsSolid} accessibilityLabel={t('menu:title')} onPress={openMenu} />
        }
        mainElement={<MapSearch />}
        rightElement={
          <View>
            <ButtonIcon
              icon={filterSolid}
              accessibilityLabel={t('filters:more-options')}
              onPress={openFilters}
            />
            {hasFilters && <View testID="FilterDot" style={styles.dot} />}
          </View>
        }
      />
    </SafeAreaView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    bar: { backgroundColor: theme.color1, ...theme.shadows.shadowSecondary },
    dot: {
      position: 'absolute',
      top: 0,
      end: 0,
      width: 12,
      height: 12,
      borderWidth: 2,
      borderColor: theme.color1,
      borderRadius: 6,
      backgroundColor: theme.colorPrimary,
      pointerEvents: 'none',
    },
  }),
);
