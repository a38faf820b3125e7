export { getCrossOperatorSessionMethod, getSessionMethod } from './payment-choice/getSessionMethod';
export { usePaymentMethodAllowed } from './payment-choice/usePaymentMethodAllowed';
export { useSessionPaymentMethod } from './payment-choice/useSessionPaymentMethod';
