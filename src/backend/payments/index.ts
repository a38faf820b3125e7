import { paymentsReducer } from './paymentsSlice';

export const reducers = { payment: paymentsReducer };
export { endpoints } from '@/core/api';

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
