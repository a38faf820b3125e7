import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppSelector } from '../store';
import { useOperatorSetupQuery } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './operatorSetupSlice';

/** Where the driver charges, and whether he still has to say so. */
export function useOperatorSetup() {
  const { data } = useOperatorSetupQuery();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const operatorCountry = useAppSelector(selectOperatorCountry);

  const isOperatorSetupEnabled = data?.isEnabled ?? false;
  const isOperatorCountrySelected = !isOperatorSetupEnabled || operatorCountry !== null;
  return {
    isOperatorSetupEnabled,
    isOperatorCountrySelected,
    isOperatorCountryNotSelected: !isOperatorCountrySelected,
    shouldSetupOperator: !isAuthenticated && !isOperatorCountrySelected,
    operatorCountry,
  };
}
