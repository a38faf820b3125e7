import type { OperatorSetupSchema } from '@/platform/backend-client';

import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import type { AppDispatch, RootState } from '../store';
import { operatorSetupActions } from './operatorSetupActions';
import { selectHasSkippedSetup } from './operatorSetupSlice';
import { OperatorStorage } from './OperatorStorage';

export const hasCountryListChanged = (
  { isEnabled, countries }: OperatorSetupSchema,
  storedLength: number,
) => isEnabled && storedLength > 0 && countries.length !== storedLength;

/** Decides what the operator's answer means for the country in force. */
export const applyOperatorSetup =
  (setup: OperatorSetupSchema) => (dispatch: AppDispatch, getState: () => RootState) => {
    const storedLength = OperatorStorage.getOperatorCountriesListLength();
    OperatorStorage.setOperatorCountriesListLength(setup.countries.length);

    // The country was the operator's choice; now the driver has one, once signed out.
    const isUnchosen =
      setup.isEnabled && selectHasSkippedSetup(getState()) && !selectIsAuthenticated(getState());

    if (isUnchosen || hasCountryListChanged(setup, storedLength)) {
      dispatch(operatorSetupActions.resetOperatorCountry());
    } else if (!setup.isEnabled) {
      dispatch(operatorSetupActions.skipOperatorSetup(setup));
    }
  };
