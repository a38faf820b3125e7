export { ActiveSessionScreen } from './active-session/ActiveSessionScreen';
export { ChargingHistoryScreen } from './charging-history/ChargingHistoryScreen';
export { getCrossOperatorSessionMethod, getSessionMethod } from './payment-choice/getSessionMethod';
export { usePaymentMethodAllowed } from './payment-choice/usePaymentMethodAllowed';
export { useSessionPaymentMethod } from './payment-choice/useSessionPaymentMethod';
export { PricesPrognosisScreen } from './prices-prognosis/PricesPrognosisScreen';
export { SessionSummaryScreen } from './session-summary/SessionSummaryScreen';
export { StartChargingSessionScreen } from './start-session/StartChargingSessionScreen';
