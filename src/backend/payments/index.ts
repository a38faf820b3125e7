export * from './paymentRules';
export { PaymentProcessorService } from './PaymentProcessorService';
export * from './PaymentsEndpoints';
export {
  PaymentStoreTypes,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
  setPaymentSessionMethod,
  setRfIdPaymentMethod,
  type PaymentChoice,
} from './paymentsSlice';
