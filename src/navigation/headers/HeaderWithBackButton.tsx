import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { xmark } from '@/design_system/icons';

import { HeaderTitleBack } from './HeaderTitleBack';

interface HeaderWithBackButtonProps extends NativeStackHeaderProps {
  /** Without it the button leads to the screen beneath, if there is one. */
  onBackPress?: () => void;
}

/** The header of a stack's screens. A cross closes a sheet, an arrow leads back. */
export const HeaderWithBackButton = ({
  back,
  navigation,
  options,
  route,
  onBackPress = back && navigation.goBack,
}: HeaderWithBackButtonProps) => (
  <HeaderTitleBack
    options={options}
    route={route}
    icon={options.presentation === 'modal' ? xmark : undefined}
    onBackPress={onBackPress}
  />
);
