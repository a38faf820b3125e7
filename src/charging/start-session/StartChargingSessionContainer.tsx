import { useState } from 'react';

import { getEvseById } from '@/backend/map';
import { useLocationDetails } from '@/charging/rules';
import { TariffInfoModal } from '@/charging/tariff';
import { ScreenName } from '@/core/ScreenName';
import type { Identifier } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared';

import { StartChargingSession } from './StartChargingSession';
import { useStartSessionMessage } from './useStartSessionMessage';
import { useSuccessfulTopUpAlert } from './useSuccessfulTopUpAlert';

interface StartChargingSessionContainerProps {
  locationId?: Identifier;
  evseId: Identifier;
}

/** Finds the charge point that the driver stands at. */
export const StartChargingSessionContainer = ({
  locationId,
  evseId,
}: StartChargingSessionContainerProps) => {
  const { locationDetails, isLoadingLocationDetails, fetchLocation } =
    useLocationDetails(locationId);
  const [isTariffInfoShown, setIsTariffInfoShown] = useState(false);
  const evse = getEvseById(evseId, locationDetails?.zones);
  useStartSessionMessage(evse);
  useSuccessfulTopUpAlert();

  return (
    <>
      <ScreenContainerScrollView
        skeletonLoaderType={ScreenName.StartChargingSession}
        showLoading={isLoadingLocationDetails}
        errorComponent={{ show: !evse, onErrorRetry: () => void fetchLocation() }}
      >
        {locationDetails && evse && (
          <StartChargingSession
            location={locationDetails}
            evse={evse}
            onTariffInfo={() => setIsTariffInfoShown(true)}
          />
        )}
      </ScreenContainerScrollView>
      <TariffInfoModal
        isVisible={isTariffInfoShown}
        evseTariffId={evse?.tariffId}
        onClose={() => setIsTariffInfoShown(false)}
      />
    </>
  );
};
