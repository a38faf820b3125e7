export { isEVSEAvailable, isOwnSession } from './evseRules';
export { SessionAlert } from './SessionAlert';
export { getCurrencyByTariffCode, getTariff } from './tariffLookups';
export { useCanStartCharging } from './useCanStartCharging';
export { useChargePayment, type ChargePayment } from './useChargePayment';
export { useDriverState } from './useDriverState';
export { useFreshLocations } from './useFreshLocations';
export { useLocationDetails } from './useLocationDetails';
export { useTariffInfo } from './useTariffInfo';
