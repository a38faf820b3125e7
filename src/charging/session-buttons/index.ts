export { AddInvoiceDetailsButton } from './AddInvoiceDetailsButton';
export { AddTopUpButton } from './AddTopUpButton';
export { ChargingSessionButtonsContainer } from './ChargingSessionButtonsContainer';
export { EvseAlerts } from './EvseAlerts';
export { StartOptimizedOffPeakSessionButton } from './StartOptimizedOffPeakSessionButton';
export { StartOptimizedSessionButton } from './StartOptimizedSessionButton';
export { StartSessionButton } from './StartSessionButton';
export { UnpaidSessionButton } from './UnpaidSessionButton';
