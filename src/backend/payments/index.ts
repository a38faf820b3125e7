export * from './paymentRules';
export { PaymentProcessorService } from './PaymentProcessorService';
export * from './PaymentsEndpoints';
export {
  selectBankQuestion,
  selectPaymentSessionMethodUsed,
  setBankQuestion,
  setPaymentSessionMethod,
  type PaymentChoice,
} from './paymentsSlice';
