export { getTextForPayment } from './getTextForPayment';
export { PayForSession } from './PayForSession';
export { usePaymentForSession } from './usePaymentForSession';
