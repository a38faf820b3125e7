import { DrawerActions } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import type { ScreenName } from '@/core/ScreenName';

import { HeaderWithBackButton } from './HeaderWithBackButton';

interface SectionHeaderProps extends NativeStackHeaderProps {
  /** The one screen that leads to the menu; without it the first one does, whichever that is. */
  home?: ScreenName;
}

/** The header of a section of the menu: the way back from its first screen leads there again. */
export const SectionHeader = ({ home, ...props }: SectionHeaderProps) => {
  const { navigation, route } = props;
  const goBack = () => {
    const leadsToMenu = home ? route.name === home : navigation.getState().index === 0;
    navigation.goBack();
    if (leadsToMenu) navigation.dispatch(DrawerActions.openDrawer());
  };
  return <HeaderWithBackButton {...props} onBackPress={goBack} />;
};
