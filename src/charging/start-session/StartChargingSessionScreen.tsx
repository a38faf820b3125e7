import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { StartChargingSessionContainer } from './StartChargingSessionContainer';

export const StartChargingSessionScreen = ({ route }: AppScreenProps<'StartChargingSession'>) => {
  const { locationId, evseId } = route.params;
  // The navigator keeps the screen: each charge point gets one of its own.
  return (
    <StartChargingSessionContainer key={`${locationId} ${evseId}`} {...{ locationId, evseId }} />
  );
};
