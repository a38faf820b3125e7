/*
 * Picks one of three things to show: the upgrade screen, the authentication screens or the main
 * app. A required upgrade is tested first and so wins whatever the sign-in state. A user who has
 * skipped authentication gets the main app just like one who is signed in.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';

import {
  selectIsAuthenticated,
  selectIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import { useUpgrade } from '@/core/upgrade/useUpgrade';

import { AuthenticationNavigationComponent } from '../authentication/AuthenticationNavigationComponent';
import { MainNavigationComponent } from '../main/MainNavigationComponent';
import { UpgradeRequiredScreen } from './UpgradeRequiredScreen';

/** Chooses what fills the screen. */
export const RootNavigation = memo(function RootNavigation() {
  const { isUpgradeRequired } = useUpgrade();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAuthenticationSkipped = useAppSelector(selectIsAuthenticationSkipped);

  if (isUpgradeRequired) return <UpgradeRequiredScreen />;
  if (!isAuthenticated && !isAuthenticationSkipped) {
    return (
      <Branch key="authentication">
        <AuthenticationNavigationComponent />
      </Branch>
    );
  }
  // The differing keys make React replace one Branch with the other instead of reusing it, so the
  // old navigation state goes. Signing in after skipping keeps the key "main", and with it the
  // place in the app.
  return (
    <Branch key="main">
      <MainNavigationComponent />
    </Branch>
  );
});

/** Has a navigation state of its own, which ends with it. */
const Branch = ({ children }: { children: ReactNode }) => (
  <NavigationIndependentTree>
    <NavigationContainer>{children}</NavigationContainer>
  </NavigationIndependentTree>
);
