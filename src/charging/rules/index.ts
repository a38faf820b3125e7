export { isEVSEAvailable, isOwnSession } from './evseRules';
export { SessionAlert } from './SessionAlert';
export { getCurrencyByTariffCode, getTariff } from './tariffLookups';
export { useCanStartCharging } from './useCanStartCharging';
export { useDriverState } from './useDriverState';
export { useInvoiceDetails } from './useInvoiceDetails';
export { useLocationDetails } from './useLocationDetails';
export { useTariffInfo } from './useTariffInfo';
