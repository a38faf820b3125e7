import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '../store';
import { createFieldReducer } from '../store/createFieldReducer';
import { DevEndpointsStorage } from './DevEndpointsStorage';

export const setDeployName = createAction<string>('setDeployName');
export const setEndpointName = createAction<string>('setEndpointName');

/** What is chosen in the developer switcher, stored or not: both are addresses. */
const readInitialState = () => ({
  deployName: DevEndpointsStorage.getDevServer(),
  endpointName: DevEndpointsStorage.getDevEndpoint(),
});

export const devEndpointsReducer = createFieldReducer(readInitialState, {
  deployName: setDeployName,
  endpointName: setEndpointName,
});

export const selectDeployName = (state: RootState) => state.devEndpoints.deployName;
export const selectEndpointName = (state: RootState) => state.devEndpoints.endpointName;
