export { extractTariffProperties } from '@/backend/tariff';

export { isOwnReservation, isOwnSession, type DriverState } from './driverState';
export { getCurrencyByTariffCode } from './getCurrencyByTariffCode';
export { getTariff } from './getTariff';
export { IconParagraph } from './IconParagraph';
export { isEVSEAvailable, isOutOfService } from './isEVSEAvailable';
export { SessionAlert } from './SessionAlert';
export { useCanStartCharging } from './useCanStartCharging';
export { useDriverState } from './useDriverState';
export { useInvoiceDetails } from './useInvoiceDetails';
export { useLocationDetails } from './useLocationDetails';
export { useTariffInfo } from './useTariffInfo';
