import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useLocationDetails } from '@/charging/rules';
import { ScreenName } from '@/core/ScreenName';
import type { Identifier } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared';

/** Waits for the location of the charge. Its events come with those of the charge, and change only this. */
export const SessionFrame = ({
  locationId,
  children,
}: {
  locationId?: Identifier;
  children: ReactNode;
}) => {
  const { t } = useTranslation();
  const { locationDetails, hasLocationError, fetchLocation } = useLocationDetails(locationId);
  return (
    <ScreenContainerScrollView
      skeletonLoaderType={ScreenName.ActiveSession}
      showLoading={!locationDetails && !hasLocationError}
      errorComponent={{ show: hasLocationError, onErrorRetry: () => void fetchLocation() }}
      offlineMessage={t('session:running.network-connection-lost-description')}
    >
      {children}
    </ScreenContainerScrollView>
  );
};
