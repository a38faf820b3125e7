import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { api } from '../api';
import { authenticationReducer } from '../authentication/authenticationSlice';

export const rootReducer = combineReducers({
  authentication: authenticationReducer,
  [api.reducerPath]: api.reducer,
});

export const store = configureStore({
  reducer: rootReducer,
  devTools: __DEV__,
  middleware: (defaults) => defaults().concat(api.middleware),
});

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = typeof store.dispatch;
