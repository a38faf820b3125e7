import { DrawerActions } from '@react-navigation/native';

import { setEmbeddedApp, useGetEmbeddedAppsQuery } from '@/backend/embedded-web-app';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch } from '@/core/store';

/** The operator's own pages that a link of the menu opens, in place of a moment of the journey. */
export function useNoTriggerEmbeddedApp() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { navigateOverMap } = useNavigate();
  const { data: apps = [] } = useGetEmbeddedAppsQuery();

  /** False when the address belongs to none of them. */
  const openNoTriggerEmbeddedApp = (url: string) => {
    const app = apps.find((candidate) => !candidate.trigger && candidate.url === url);
    if (!app) return false;
    dispatch(setEmbeddedApp(app));
    // It opens below the menu.
    navigation.dispatch(DrawerActions.closeDrawer());
    navigateOverMap({ screen: ScreenName.EmbeddedWebApp, params: { source: app.url } });
    return true;
  };
  return { openNoTriggerEmbeddedApp };
}
