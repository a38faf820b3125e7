import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { ButtonIcon, TopBar } from '@/design_system/components';
import { barsSolid } from '@/design_system/icons/barsSolid';
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

export const MapDrawerHeader = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  // The map's own drawer holds its filters: the menu belongs to the navigators above.
  const openMenu = () => navigation.getParent()?.dispatch(DrawerActions.openDrawer());
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.bar}>
      <TopBar
        filled
        leftElement={
          <ButtonIcon icon={barsSolid} accessibilityLabel={t('menu:title')} onPress={openMenu} />
        }
      />
    </SafeAreaView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ bar: { backgroundColor: theme.color1, ...theme.shadows.shadowSecondary } }),
);
