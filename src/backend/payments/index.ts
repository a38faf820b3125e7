export * from './paymentRules';
export { PaymentProcessorService } from './PaymentProcessorService';
export { PaymentsCacheKeys } from './PaymentsCacheKeys';
export * from './PaymentsEndpoints';
export {
  PaymentStoreTypes,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
  setPaymentSessionMethod,
  setRfIdPaymentMethod,
  type PaymentChoice,
} from './paymentsSlice';
