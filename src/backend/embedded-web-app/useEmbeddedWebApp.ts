import {
  selectIsAlreadyAuthenticated,
  selectIsAuthenticated,
} from '@/core/authentication/authenticationSlice';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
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
  const { navigate } = useAppNavigation();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAlreadyAuthenticated = useAppSelector(selectIsAlreadyAuthenticated);
  const { data: apps = [] } = useGetEmbeddedAppsQuery();
  const { currentData: profile } = useGetProfileQuery(undefined, { skip: !isAuthenticated });
  const [readContent, { isFetching }] = useLazyGetEmbeddedAppContentQuery();

  const findApp = (trigger: EmbeddedWebAppTrigger) => {
    // A login that is older than this run was greeted then.
    const isNow =
      trigger !== EmbeddedWebAppTrigger.Login || (isAuthenticated && !isAlreadyAuthenticated);
    const app = apps.find((candidate) => candidate.trigger === trigger);
    return isNow && app && isForUser(app, profile) ? app : undefined;
  };

  // By its full way: the driver may have left the map while the page was on its way.
  const openOverMap = (params: AppParamList['PublicChargingDrawer']) =>
    navigate(ScreenName.HomeTabs, {
      screen: ScreenName.PublicChargingStack,
      params: { screen: ScreenName.PublicChargingDrawer, params },
    });

  return {
    isLoading: isFetching,
    shouldTrigger: (trigger: EmbeddedWebAppTrigger) => !!findApp(trigger),

    /** Never fails: a page that can't be read leads to an error screen. */
    async trigger(trigger: EmbeddedWebAppTrigger, params?: EmbeddedWebAppParamsQuerySchema) {
      const app = findApp(trigger);
      if (!app) return;
      const { data: source, isSuccess } = await readContent({ trigger, params });
      if (!isSuccess) return openOverMap({ screen: ScreenName.EmbeddedWebAppError });

      dispatch(setEmbeddedApp(app));
      if (params) dispatch(setEmbeddedAppParams(params));
      openOverMap({ screen: ScreenName.EmbeddedWebApp, params: { source, isHtml: true } });
    },
  };
}

const isForUser = ({ userGroupIds }: EmbeddedWebAppSchema, profile?: ProfileSchema) =>
  !userGroupIds?.length || !!profile?.userGroupIds?.some((id) => userGroupIds.includes(id));
