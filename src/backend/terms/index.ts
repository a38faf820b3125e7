export * from './TermsEndpoints';
export { selectHasAcceptedTerms, setTermsAccepted, TermsStorage } from './termsSlice';
