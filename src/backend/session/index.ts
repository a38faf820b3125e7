import { api } from '@/core/api';

import { sessionReducer } from './sessionSlice';

export { hasActiveRunningSession } from './hasActiveRunningSession';
export { SessionCacheKeys } from './SessionCacheKeys';
export * from './SessionEndpoints';
export { setActiveSessionEvseErrorCode } from './sessionSlice';
export { toSessionStartError, type SessionStartError } from './toSessionStartError';

export const reducers = { session: sessionReducer };
export const endpoints = { [api.reducerPath]: api.reducer };
