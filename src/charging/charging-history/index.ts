export { ChargingHistoryScreen } from './ChargingHistoryScreen';
