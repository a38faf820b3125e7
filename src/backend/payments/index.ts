export * from './paymentRules';
export { PaymentProcessorService } from './PaymentProcessorService';
export * from './PaymentsEndpoints';
export { settleBankPayment, stopWaitingForBank, waitForBank } from './paymentsAtBank';
export {
  selectBankQuestion,
  selectPaymentsAtBank,
  selectPaymentSessionMethodUsed,
  setBankQuestion,
  setPaymentSessionMethod,
  type BankPayment,
  type PaymentAtBank,
  type PaymentChoice,
} from './paymentsSlice';
