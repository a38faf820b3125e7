import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppSelector } from '../store';
import { selectIsOperatorCountrySelected, selectIsOperatorSetupEnabled } from './countrySelectors';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './operatorSetupSlice';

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
