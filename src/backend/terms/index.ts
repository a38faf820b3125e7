import { termsReducer } from './termsSlice';

export const reducers = { termsAndPolicies: termsReducer };
export { endpoints } from '@/core/api';

export * from './TermsEndpoints';
export { setTermsAccepted } from './termsSlice';
export { TermsStorage } from './TermsStorage';
