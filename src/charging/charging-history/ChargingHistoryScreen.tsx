import { ChargingHistoryContainer } from './ChargingHistoryContainer';

export const ChargingHistoryScreen = () => <ChargingHistoryContainer />;
