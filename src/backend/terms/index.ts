export * from './TermsEndpoints';
export { setTermsAccepted } from './termsSlice';
export { TermsStorage } from './TermsStorage';
