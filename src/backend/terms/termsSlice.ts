import { createAction } from '@reduxjs/toolkit';

import { createFieldReducer } from '@/core/store/createFieldReducer';

import { TermsStorage } from './TermsStorage';

export const setTermsAccepted = createAction<boolean>('setTermsAccepted');

/** A driver who isn't signed in has accepted the terms. */
const readInitialState = () => ({ hasAcceptedTerms: TermsStorage.getTermsAccepted() ?? false });

export const termsReducer = createFieldReducer(readInitialState, {
  hasAcceptedTerms: setTermsAccepted,
});
