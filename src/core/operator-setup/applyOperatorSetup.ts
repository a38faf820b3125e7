import type { OperatorSetupSchema } from '@/platform/backend-client';

import {
  selectHasUser,
  selectIsAuthenticationSkipped,
} from '../authentication/authenticationSlice';
import type { AppDispatch, RootState } from '../store';
import { operatorSetupActions } from './operatorSetupActions';
import { selectHasSkippedSetup, selectOperatorCountry } from './operatorSetupSlice';
import { OperatorStorage } from './OperatorStorage';

export const hasCountryListChanged = (
  { isEnabled, countries }: OperatorSetupSchema,
  storedLength: number,
) => isEnabled && storedLength > 0 && countries.length !== storedLength;

/** Decides what the operator's answer means for the country in force. Nobody loses his while he is in the app. */
export const applyOperatorSetup =
  (setup: OperatorSetupSchema) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const storedLength = OperatorStorage.getOperatorCountriesListLength();
    const isInApp = selectHasUser(state) || selectIsAuthenticationSkipped(state);
    const isKept = isInApp && selectOperatorCountry(state) !== null;
    // Once he is out of it, the choice is compared with the one that he has had.
    if (isKept && storedLength > 0) return;
    OperatorStorage.setOperatorCountriesListLength(setup.countries.length);
    if (isKept) return;

    // The country was the operator's choice; now the driver has one.
    const isUnchosen = setup.isEnabled && selectHasSkippedSetup(state);

    if (isUnchosen || hasCountryListChanged(setup, storedLength)) {
      dispatch(operatorSetupActions.resetOperatorCountry());
    } else if (!setup.isEnabled) {
      dispatch(operatorSetupActions.skipOperatorSetup(setup));
    }
  };
