/*
 * Builds the section of the user's profile as an array of routes that starts with UserProfile.
 * ScreenStack turns the entries into screens and translates the titles. SectionHeader gets
 * UserProfile as its home, while PendingLoginLink hides the header and therefore needs no title
 * here.
 */
import { ChangePasswordScreen } from '@/auth/change-password/ChangePasswordScreen';
import { DetailsScreen } from '@/auth/details/DetailsScreen';
import { PendingLoginScreen } from '@/auth/login-link/PendingLoginScreen';
import { ProfileScreen } from '@/auth/profile/ProfileScreen';
import { ScreenName } from '@/core/ScreenName';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreen } from './ScreenStack';
import { userInvoice } from './sharedScreens';

const screens: StackScreen[] = [
  { name: ScreenName.UserProfile, getComponent: () => ProfileScreen, title: 'profile:title' },
  { name: ScreenName.UserDetails, getComponent: () => DetailsScreen, title: 'profile:edit_title' },
  userInvoice,
  {
    name: ScreenName.ChangePassword,
    getComponent: () => ChangePasswordScreen,
    title: 'password:title',
  },
  { name: ScreenName.PendingLoginLink, getComponent: () => PendingLoginScreen, headerShown: false },
];

export const UserProfileStackComponent = () => (
  <ScreenStack
    screens={screens}
    header={(props) => <SectionHeader {...props} home={ScreenName.UserProfile} />}
  />
);
