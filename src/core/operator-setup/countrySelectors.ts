import type { RootState } from '../store';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './operatorSetupSlice';

const selectOperatorSetup = OperatorSetupEndpoints.endpoints.operatorSetup.select();

/** Whether drivers choose their country themselves. No, until the operator has answered. */
export const selectIsOperatorSetupEnabled = (state: RootState) =>
  selectOperatorSetup(state).data?.isEnabled ?? false;

export const selectIsOperatorCountrySelected = (state: RootState) =>
  !selectIsOperatorSetupEnabled(state) || selectOperatorCountry(state) !== null;
