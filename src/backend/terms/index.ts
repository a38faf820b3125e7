export * from './TermsEndpoints';
export { setTermsAccepted, TermsStorage } from './termsSlice';
