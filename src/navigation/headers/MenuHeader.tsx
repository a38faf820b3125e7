import type { DrawerHeaderProps } from '@react-navigation/drawer';

import { HeaderTitleBack } from './HeaderTitleBack';

/** The header of a screen that the menu opens itself: the way back leads there again. */
export const MenuHeader = ({ navigation, options, route }: DrawerHeaderProps) => {
  const goBack = () => {
    navigation.goBack();
    navigation.openDrawer();
  };
  return <HeaderTitleBack options={options} route={route} onBackPress={goBack} />;
};
