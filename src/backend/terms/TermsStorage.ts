import { Storage, StorageKeyEnum } from '@/core/storage';

const { TERMS_ACCEPTED } = StorageKeyEnum;

export const TermsStorage = {
  ...Storage,
  getTermsAccepted: () => Storage.getKey<boolean>(TERMS_ACCEPTED),
  /** Only a reset takes it back. */
  setTermsAccepted: () => Storage.set(TERMS_ACCEPTED, true),
};
