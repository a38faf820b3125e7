import {
  selectIsAlreadyAuthenticated,
  selectIsAuthenticated,
} from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  EmbeddedWebAppTrigger,
  type EmbeddedWebAppParamsQuerySchema,
  type EmbeddedWebAppSchema,
  type ProfileSchema,
} from '@/platform/backend-client';

import { useGetProfileQuery } from '../profile/ProfileEndpoints';
import {
  useGetEmbeddedAppsQuery,
  useLazyGetEmbeddedAppContentQuery,
} from './EmbeddedWebAppEndpoints';
import { setEmbeddedApp, setEmbeddedAppParams } from './embeddedWebAppSlice';

/** Lets the operator's own pages open at moments of the driver's journey. */
export function useEmbeddedWebApp() {
  const dispatch = useAppDispatch();
  // The driver may leave the map while the page is on its way.
  const { navigateOverMap, navigateToStartChargingSession } = useNavigate();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAlreadyAuthenticated = useAppSelector(selectIsAlreadyAuthenticated);
  const { data: apps = [] } = useGetEmbeddedAppsQuery();
  const { currentData: profile } = useGetProfileQuery(undefined, useIfSignedIn());
  const [readContent, { isFetching }] = useLazyGetEmbeddedAppContentQuery();
  const { awaited, wishFor } = useWish<Partial<EmbeddedWebAppParamsQuerySchema>>();

  const findApp = (trigger: EmbeddedWebAppTrigger) => {
    // A login that is older than this run was greeted then.
    const isNow =
      trigger !== EmbeddedWebAppTrigger.Login || (isAuthenticated && !isAlreadyAuthenticated);
    const app = apps.find((candidate) => candidate.trigger === trigger);
    return isNow && app && isForUser(app, profile) ? app : undefined;
  };

  return {
    isLoading: isFetching,
    /** What the page is about that is on its way. */
    awaited,
    shouldTrigger: (trigger: EmbeddedWebAppTrigger) => !!findApp(trigger),

    /** Never fails: in the place of a page that can't be read comes its charger, or an error screen. */
    async trigger(trigger: EmbeddedWebAppTrigger, params?: EmbeddedWebAppParamsQuerySchema) {
      const app = findApp(trigger);
      if (!app) return;
      await wishFor({ ...params }, async (signal) => {
        const { data: source, isSuccess } = await readContent({ trigger, params });
        if (signal.aborted) return;
        // Charging doesn't need the page.
        if (!isSuccess && params) {
          return navigateToStartChargingSession(params.locationId, params.evseId);
        }
        if (!isSuccess) return navigateOverMap({ screen: ScreenName.EmbeddedWebAppError });

        dispatch(setEmbeddedApp(app));
        if (params) dispatch(setEmbeddedAppParams(params));
        navigateOverMap({ screen: ScreenName.EmbeddedWebApp, params: { source, isHtml: true } });
      });
    },
  };
}

const isForUser = ({ userGroupIds }: EmbeddedWebAppSchema, profile?: ProfileSchema) =>
  !userGroupIds?.length || !!profile?.userGroupIds?.some((id) => userGroupIds.includes(id));
