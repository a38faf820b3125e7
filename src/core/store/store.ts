import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { publicChargingReducer } from '@/backend/map/mapSlice';
import { sessionReducer } from '@/backend/session/sessionSlice';
import { termsReducer } from '@/backend/terms/termsSlice';

import { api, lastQuestionMiddleware } from '../api';
import { offlineStateReducer } from '../app-state/offlineSlice';
import { authenticationReducer } from '../authentication/authenticationSlice';
import { devEndpointsReducer } from '../dev-endpoints/devEndpointsSlice';
import { bootstrapReducer } from '../operator-setup/bootstrapSlice';
import { operatorSetupReducer } from '../operator-setup/operatorSetupSlice';
import { settingsReducer } from '../settings/settingsSlice';
import { userSetupReducer } from '../user-setup/userSetupSlice';
import { globalErrorsReducer } from './globalErrors';
import { rtkQueryErrorMiddleware } from './rtkQueryErrorMiddleware';

export const rootReducer = combineReducers({
  operatorSetup: operatorSetupReducer,
  authentication: authenticationReducer,
  session: sessionReducer,
  publicCharging: publicChargingReducer,
  settings: settingsReducer,
  devEndpoints: devEndpointsReducer,
  termsAndPolicies: termsReducer,
  userSetup: userSetupReducer,
  globalErrors: globalErrorsReducer,
  offline: offlineStateReducer,
  bootstrap: bootstrapReducer,
  [api.reducerPath]: api.reducer,
});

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

export const store = createStore();

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;
