/*
 * Gives the operator setup typed accessors over the shared `Storage`, whose own members are spread
 * in.
 */
import { backendConfiguration } from '../configuration';
import { Storage, StorageKeyEnum } from '../storage';

const { OPERATOR_COUNTRY, HAS_SKIPPED_OPERATOR_SETUP, OPERATOR_COUNTRIES_LIST_LENGTH } =
  StorageKeyEnum;

export const OperatorStorage = {
  ...Storage,
  /** The build's own while no other is stored. */
  getOperatorCountry: () =>
    Storage.getText(OPERATOR_COUNTRY) ?? backendConfiguration.operatorCountry ?? null,
  setOperatorCountry: (code: string | null) => Storage.set(OPERATOR_COUNTRY, code),
  // Stored as the number 1 or 0; a missing flag reads as false.
  getHasSkippedOperatorSetup: () => Boolean(Storage.getNumber(HAS_SKIPPED_OPERATOR_SETUP)),
  setHasSkippedOperatorSetup: (hasSkipped: boolean) =>
    Storage.set(HAS_SKIPPED_OPERATOR_SETUP, Number(hasSkipped)),
  // With 0, `hasCountryListChanged` has nothing to compare with and reports no change.
  getOperatorCountriesListLength: () => Storage.getNumber(OPERATOR_COUNTRIES_LIST_LENGTH) ?? 0,
  setOperatorCountriesListLength: (length: number) =>
    Storage.set(OPERATOR_COUNTRIES_LIST_LENGTH, length),
};
