import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { embeddedWebAppReducer } from '@/backend/embedded-web-app/embeddedWebAppSlice';
import { publicChargingReducer } from '@/backend/map/mapSlice';
import { paymentsReducer } from '@/backend/payments/paymentsSlice';
import { chargesReducer } from '@/backend/session/charges';
import { startUnderWayReducer } from '@/backend/session/startUnderWay';
import { subscriptionsReducer } from '@/backend/subscriptions/subscriptionsSlice';
import { termsReducer } from '@/backend/terms/termsSlice';
import { userSetupReducer } from '@/backend/user-setup/userSetupSlice';

import { api, lastQuestionMiddleware } from '../api';
import { offlineStateReducer } from '../app-state/offlineSlice';
import { authenticationReducer } from '../authentication/authenticationSlice';
import { keptSlices, resetSlices } from '../authentication/forgetUser';
import { devEndpointsReducer } from '../dev-endpoints/devEndpointsSlice';
import { bootstrapReducer } from '../operator-setup/bootstrapSlice';
import { operatorSetupReducer } from '../operator-setup/operatorSetupSlice';
import { settingsReducer } from '../settings/settingsSlice';
import { globalErrorsReducer } from '../store/globalErrors';
import { rtkQueryErrorMiddleware } from './rtkQueryErrorMiddleware';

const slices = combineReducers({
  api: api.reducer,
  authentication: authenticationReducer,
  bootstrap: bootstrapReducer,
  charges: chargesReducer,
  devEndpoints: devEndpointsReducer,
  embeddedWebApp: embeddedWebAppReducer,
  globalErrors: globalErrorsReducer,
  offline: offlineStateReducer,
  operatorSetup: operatorSetupReducer,
  payment: paymentsReducer,
  publicCharging: publicChargingReducer,
  settings: settingsReducer,
  startUnderWay: startUnderWayReducer,
  subscriptions: subscriptionsReducer,
  termsAndPolicies: termsReducer,
  userSetup: userSetupReducer,
});

const rootReducer: typeof slices = (state, action) => {
  if (!state || !resetSlices.match(action)) return slices(state, action);
  const kept = keptSlices.map((name) => [name, state[name]]);
  return slices(Object.fromEntries(kept), action);
};

/** The slices read what is stored when this is called. */
export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    devTools: __DEV__,
    middleware: (defaults) =>
      defaults({
        serializableCheck: {
          // Failures are kept as they came.
          ignoredActionPaths: [
            'meta.baseQueryMeta.response',
            'meta.baseQueryMeta.request',
            'meta.arg.originalArgs',
            'payload',
          ],
          ignoredPaths: ['api.mutations', 'api.queries'],
        },
      }).concat(lastQuestionMiddleware, api.middleware, rtkQueryErrorMiddleware),
  });
