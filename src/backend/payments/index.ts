export * from './paymentRules';
export { PaymentProcessorService } from './PaymentProcessorService';
export * from './PaymentsEndpoints';
export {
  PaymentStoreTypes,
  selectBankQuestion,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
  setBankQuestion,
  setPaymentSessionMethod,
  setRfIdPaymentMethod,
  type PaymentChoice,
} from './paymentsSlice';
