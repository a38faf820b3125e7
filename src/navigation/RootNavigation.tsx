/*
 * Decides which part of the app is shown, from the store, the terms and the upgrade state. The
 * conditions are asked in a fixed order and the first that holds wins: a required upgrade, signing
 * in, guest terms, renewed terms, set-up, then the main app. Apart from the upgrade screen, each
 * outcome is a navigator inside a `Branch`, which gives it a container, colours from the theme and
 * a guard on presses. When a condition changes, the old branch is unmounted and the next one
 * starts afresh.
 */
import {
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
  type Theme,
} from '@react-navigation/native';
import { memo, useEffect, type ComponentType } from 'react';

import { useConsentTerms } from '@/auth/terms/useConsentTerms';
import { selectShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import {
  selectIsAuthenticated,
  selectIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import { useUpgrade } from '@/core/upgrade/useUpgrade';
import { usePressGuard } from '@/design_system/components/PressGuard';
import { isRTLEnabled, themedStyles } from '@/design_system/theme';
import { ThemeEnum } from '@/platform/backend-client';

import {
  fetchNavigators,
  MainNavigationComponent,
  ReConsentTermsStackComponent,
  UserSetupNavigationComponent,
} from './main';
import { AdHocTermsConsentStackComponent } from './navigators/AdHocTermsConsentStack';
import { AuthenticationNavigationComponent } from './navigators/AuthDrawer';
import { UpgradeRequiredScreen } from './UpgradeRequiredScreen';
import { useBackSteps } from './useBackSteps';

/** Chooses what fills the screen. */
export const RootNavigation = memo(function RootNavigation() {
  const { isUpgradeRequired } = useUpgrade();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAuthenticationSkipped = useAppSelector(selectIsAuthenticationSkipped);
  const { shouldAdHocConsentTerms, shouldReConsentTerms } = useConsentTerms();
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);
  // Runs once after the first mount, whichever branch is shown. `void` drops the result, since
  // React would take a returned value for the effect's clean-up.
  useEffect(() => void fetchNavigators(), []);

  // Stands after all the hooks, which must run in the same order on each render; an earlier return
  // would break that.
  if (isUpgradeRequired) return <UpgradeRequiredScreen />;
  if (!isAuthenticated && !isAuthenticationSkipped) {
    // All outcomes below are a `Branch` in the same place, so React tells them apart by `key`
    // alone. With equal keys the container, and its navigation state, would live on under the next
    // navigator.
    return <Branch key="authentication" Navigator={AuthenticationNavigationComponent} />;
  }
  // A guest who skipped signing in gets past the check above, so the terms are asked of guests as
  // well.
  if (shouldAdHocConsentTerms) {
    return <Branch key="guest-terms" Navigator={AdHocTermsConsentStackComponent} />;
  }
  if (shouldReConsentTerms) {
    return <Branch key="new-terms" Navigator={ReConsentTermsStackComponent} />;
  }
  if (isSettingUp) return <Branch key="set-up" Navigator={UserSetupNavigationComponent} />;
  return <Branch key="main" Navigator={MainNavigationComponent} />;
});

/** Has a navigation state of its own, which ends with it. */
const Branch = memo(function Branch({ Navigator }: { Navigator: ComponentType }) {
  // Brings the container's `ref` along with its other props; the effect below listens through the
  // same `ref`.
  const container = useBackSteps();
  const { ref } = container;
  const guardPresses = usePressGuard();
  // Guards presses when the branch appears and again at each change of its navigation state.
  // `addListener` returns its own unsubscribe function, which serves as the clean-up.
  useEffect(() => {
    guardPresses();
    return ref.addListener('state', guardPresses);
  }, [ref, guardPresses]);

  // `container` is spread first, so the theme, direction and title options written here win over
  // any of the same name. The independent tree keeps this container apart from navigation around
  // it.
  return (
    <NavigationIndependentTree>
      <NavigationContainer
        {...container}
        theme={useNavigationTheme()}
        direction={isRTLEnabled() ? 'rtl' : 'ltr'}
        documentTitle={{ enabled: false }}
      >
        <Navigator />
      </NavigationContainer>
    </NavigationIndependentTree>
  );
});

/** The ground of all screens and drawers. */
const useNavigationTheme = themedStyles(({ theme, colorBase, colorTextNormal }): Theme => ({
  ...DefaultTheme,
  dark: theme === ThemeEnum.DARK,
  colors: {
    ...DefaultTheme.colors,
    background: colorBase,
    card: colorBase,
    text: colorTextNormal,
  },
}));
