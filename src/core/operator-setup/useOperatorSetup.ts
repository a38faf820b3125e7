import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppSelector } from '../store';
import { selectIsOperatorCountrySelected, selectIsOperatorSetupEnabled } from './countrySelectors';
import { useOperatorSetupQuery } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './operatorSetupSlice';

/** Where the driver charges, and whether he still has to say so. */
export function useOperatorSetup() {
  useOperatorSetupQuery();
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
