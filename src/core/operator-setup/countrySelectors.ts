import type { RootState } from '../store';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { selectOperatorCountry } from './operatorSetupSlice';

/** Whether drivers choose their country themselves. No, until the operator has answered. */
export const selectIsOperatorSetupEnabled = (state: RootState) =>
  OperatorSetupEndpoints.endpoints.operatorSetup.select()(state).data?.isEnabled ?? false;

export const selectIsOperatorCountrySelected = (state: RootState) =>
  !selectIsOperatorSetupEnabled(state) || selectOperatorCountry(state) !== null;
