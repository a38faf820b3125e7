export { getOneSignalStartSessionInAppMessage } from './getOneSignalStartSessionInAppMessage';
export { StartChargingSessionContainer } from './StartChargingSessionContainer';
export { StartChargingSessionScreen } from './StartChargingSessionScreen';
export { useSuccessfulTopUpAlert } from './useSuccessfulTopUpAlert';
