import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppSelector, type RootState } from '../store';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './operatorSetupSlice';

const selectOperatorSetup = OperatorSetupEndpoints.endpoints.operatorSetup.select();

/** Whether drivers choose their country themselves. No, until the operator has answered. */
export const selectIsOperatorSetupEnabled = (state: RootState) =>
  selectOperatorSetup(state).data?.isEnabled ?? false;

export const selectIsOperatorCountrySelected = (state: RootState) =>
  !selectIsOperatorSetupEnabled(state) || selectOperatorCountry(state) !== null;

/** Where the driver charges, and whether he still has to say so. */
export function useOperatorSetup() {
  // Held without drawing anew for each request: the selectors tell what has changed.
  OperatorSetupEndpoints.endpoints.operatorSetup.useQuerySubscription();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const isOperatorSetupEnabled = useAppSelector(selectIsOperatorSetupEnabled);
  const isOperatorCountrySelected = useAppSelector(selectIsOperatorCountrySelected);
  return {
    isOperatorSetupEnabled,
    isOperatorCountrySelected,
    isOperatorCountryNotSelected: !isOperatorCountrySelected,
    shouldSetupOperator: !isAuthenticated && !isOperatorCountrySelected,
    operatorCountry,
  };
}
