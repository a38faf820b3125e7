/*
 * Keeps in the store whether the terms are accepted, starting from the flag in storage, or false
 * if there is none. The action `setTermsAccepted` changes the store alone; the method of that name
 * on `TermsStorage` writes the flag that the next start reads.
 */
import { createAction } from '@reduxjs/toolkit';

import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';

const { TERMS_ACCEPTED } = StorageKeyEnum;

export const TermsStorage = {
  ...Storage,
  getTermsAccepted: () => Storage.getFlag(TERMS_ACCEPTED),
  /** Only a reset takes it back. */
  setTermsAccepted: () => Storage.set(TERMS_ACCEPTED, true),
};

export const setTermsAccepted = createAction<boolean>('setTermsAccepted');

/** A driver who isn't signed in has accepted the terms. */
const readInitialState = () => ({ hasAcceptedTerms: TermsStorage.getTermsAccepted() ?? false });

export const termsReducer = createFieldReducer(readInitialState, {
  hasAcceptedTerms: setTermsAccepted,
});

export const selectHasAcceptedTerms = (state: RootState) => state.termsAndPolicies.hasAcceptedTerms;
