import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { useLocationDetails } from '@/charging/rules';
import { ScreenName } from '@/core/ScreenName';
import { useTheme } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { ScreenContainerLongView } from '@/shared/screen-container/ScreenContainerLongView';

interface SessionFrameProps {
  /** None before the charge is known. */
  sessionId?: Identifier;
  locationId?: Identifier;
  children: ReactNode;
  /** They stay when the location can't be read: a charge can always be ended. */
  controls: ReactNode;
}

/** Waits for the location of the charge. Its events come with those of the charge, and change only this. */
export const SessionFrame = ({ sessionId, locationId, children, controls }: SessionFrameProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { isLoadingLocationDetails, hasLocationError, fetchLocation } =
    useLocationDetails(locationId);
  return (
    <>
      <ScreenContainerLongView
        skeletonLoaderType={ScreenName.ActiveSession}
        showLoading={!sessionId || isLoadingLocationDetails}
        errorComponent={{ show: hasLocationError, onErrorRetry: () => void fetchLocation() }}
        offlineMessage={t('session:running.network-connection-lost-description')}
      >
        {children}
        {controls}
      </ScreenContainerLongView>
      {hasLocationError && <View style={{ paddingHorizontal: theme.spacingS }}>{controls}</View>}
    </>
  );
};
