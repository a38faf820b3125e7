export { ChargingAnimation } from './ChargingAnimation';
