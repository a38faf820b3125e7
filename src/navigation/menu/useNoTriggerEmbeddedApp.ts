import { DrawerActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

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
  const { data, refetch } = useGetEmbeddedAppsQuery();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  /** False when the address belongs to none of them. The start doesn't wait for them, but whoever presses does. */
  const openNoTriggerEmbeddedApp = async (url: string) => {
    const apps = data ?? (await refetch()).data ?? [];
    // He has closed the menu meanwhile.
    if (!isShown.current) return true;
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
