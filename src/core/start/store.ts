import { combineReducers, configureStore } from '@reduxjs/toolkit';

import * as embeddedWebApp from '@/backend/embedded-web-app';
import * as map from '@/backend/map';
import * as payments from '@/backend/payments';
import * as profile from '@/backend/profile';
import * as session from '@/backend/session';
import * as subscriptions from '@/backend/subscriptions';
import * as terms from '@/backend/terms';

import { api, endpoints, lastQuestionMiddleware } from '../api';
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
  operatorSetup: operatorSetupReducer,
  authentication: authenticationReducer,
  ...payments.reducers,
  ...session.reducers,
  ...map.reducers,
  settings: settingsReducer,
  devEndpoints: devEndpointsReducer,
  ...terms.reducers,
  ...profile.reducers,
  ...embeddedWebApp.reducers,
  ...subscriptions.reducers,
  globalErrors: globalErrorsReducer,
  offline: offlineStateReducer,
  bootstrap: bootstrapReducer,
  ...endpoints,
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
