import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';

import { getEvseById } from '@/backend/map';
import { ReplacementQuestion } from '@/charging/reservation/ReplacementQuestion';
import { useLocationDetails } from '@/charging/rules';
import { TariffInfoModal } from '@/charging/tariff/TariffInfo';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { ScreenContainerLongView } from '@/shared/screen-container/ScreenContainerLongView';

import { StartChargingSession } from './StartChargingSession';
import { useStartSessionMessage } from './useStartSessionMessage';

type ScreenProps = AppScreenProps<'StartChargingSession'>;

export const StartChargingSessionScreen = ({ route }: ScreenProps) => {
  const { locationId, evseId } = route.params;
  // The map's drawer keeps its screens. One that was left follows no charge, and each charge point
  // gets one of its own.
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return isOpen && <ChargePoint key={`${locationId} ${evseId}`} {...route.params} />;
};

/** Finds the charge point that the driver stands at. */
const ChargePoint = ({ locationId, evseId }: ScreenProps['route']['params']) => {
  const { locationDetails, isLoadingLocationDetails, fetchLocation } =
    useLocationDetails(locationId);
  const [isTariffInfoShown, setIsTariffInfoShown] = useState(false);
  const evse = getEvseById(evseId, locationDetails?.zones);
  useStartSessionMessage(evse);

  return (
    <ReplacementQuestion evse={evse}>
      <ScreenContainerLongView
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
      </ScreenContainerLongView>
      <TariffInfoModal
        isVisible={isTariffInfoShown}
        evseTariffId={evse?.tariffId}
        onClose={() => setIsTariffInfoShown(false)}
      />
    </ReplacementQuestion>
  );
};
