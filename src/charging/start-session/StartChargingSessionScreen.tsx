import { useNavigationState } from '@react-navigation/native';

import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { StartChargingSessionContainer } from './StartChargingSessionContainer';

export const StartChargingSessionScreen = ({ route }: AppScreenProps<'StartChargingSession'>) => {
  const { locationId, evseId } = route.params;
  // The map's drawer keeps its screens. One that was left follows no charge, and each charge point
  // gets one of its own.
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  if (!isOpen) return null;
  return (
    <StartChargingSessionContainer key={`${locationId} ${evseId}`} {...{ locationId, evseId }} />
  );
};
