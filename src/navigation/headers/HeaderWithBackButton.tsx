import { HeaderTitleBack, type HeaderProps } from './HeaderTitleBack';

interface HeaderWithBackButtonProps extends HeaderProps {
  navigation: { goBack: () => void };
}

/** Leads one screen back. */
export const HeaderWithBackButton = ({ navigation, ...props }: HeaderWithBackButtonProps) => (
  <HeaderTitleBack {...props} onBackPress={navigation.goBack} />
);
