import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';

import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { SectionHeader } from '../headers/SectionHeader';

/** What the end of a charge has opened leads to the map, and the next visit begins with the list. */
export const ChargingHistoryHeader = (props: NativeStackHeaderProps) => {
  const { navigateToMap } = useNavigate();
  const { navigation, route } = props;
  const { shouldNavigateToMap } = (route.params ?? {}) as { shouldNavigateToMap?: boolean };
  if (!shouldNavigateToMap) return <SectionHeader {...props} />;

  const leave = () => {
    navigateToMap();
    navigation.reset({ index: 0, routes: [{ name: ScreenName.ChargingHistory }] });
  };
  return <HeaderWithBackButton {...props} onBackPress={leave} />;
};
