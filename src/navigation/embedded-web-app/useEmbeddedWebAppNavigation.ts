/*
 * Turns a way of leaving the embedded page into a navigation step, from the selected app and its
 * charger in the store.
 */
import { selectedEmbeddedApp, selectedEmbeddedAppParams } from '@/backend/embedded-web-app';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger } from '@/platform/backend-client';

type Way = Exclude<EmbeddedWebAppNavigationType, 'none'>;

/** Leads from the operator's page to the charger that it was about, or back. */
export function useEmbeddedWebAppNavigation() {
  const app = useAppSelector(selectedEmbeddedApp);
  const charger = useAppSelector(selectedEmbeddedAppParams);
  const navigation = useAppNavigation();

  const navigate = (way: Way) => {
    // Without a selected app nothing happens, not even a step back.
    if (!app) return;
    // Holds the charger itself when the app was triggered by choosing one, so the check below also
    // assures TypeScript that `charger` is there.
    const isAboutCharger = app.trigger === EmbeddedWebAppTrigger.OnEvseSelected && charger;
    // Closing goes on to charging; closing without a charger, like `Back`, returns to the screen
    // before.
    if (way === EmbeddedWebAppNavigationType.Close && isAboutCharger) {
      navigation.navigate(ScreenName.StartChargingSession, charger);
    } else navigation.goBack();
  };
  return { navigate };
}
