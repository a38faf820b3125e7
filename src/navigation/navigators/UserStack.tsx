/*
 * Builds the stack of the user's own pages, from the profile to the password and a pending login
 * link. The screens record describes the routes, and ScreenStack draws them under SectionHeader.
 * PendingLoginLink goes without that header.
 */
import { ChangePasswordScreen } from '@/auth/change-password/ChangePasswordScreen';
import { DetailsScreen } from '@/auth/details/UserDetailsScreen';
import { PendingLoginScreen } from '@/auth/login-link/PendingLoginLinkScreen';
import { ProfileScreen } from '@/auth/profile/UserProfileScreen';
import { ScreenName } from '@/core/ScreenName';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreens } from './ScreenStack';
import { UserInvoice } from './sharedScreens';

const screens: StackScreens = {
  UserProfile: { getComponent: () => ProfileScreen, title: 'profile:title' },
  UserDetails: { getComponent: () => DetailsScreen, title: 'profile:edit_title' },
  UserInvoice,
  ChangePassword: { getComponent: () => ChangePasswordScreen, title: 'password:title' },
  PendingLoginLink: { getComponent: () => PendingLoginScreen, headerShown: false },
};

/**
 * SectionHeader is told that UserProfile is the home of this section, something the other stacks
 * with this header leave out.
 */
export const UserProfileStackComponent = () => (
  <ScreenStack
    screens={screens}
    header={(props) => <SectionHeader {...props} home={ScreenName.UserProfile} />}
  />
);
