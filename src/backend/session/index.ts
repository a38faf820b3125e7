export { hasActiveRunningSession } from './hasActiveRunningSession';
export { hasSessionEnded } from './hasSessionEnded';
export { SessionCacheKeys } from './SessionCacheKeys';
export * from './SessionEndpoints';
export { selectActiveSessionEvseErrorCode, setActiveSessionEvseErrorCode } from './sessionSlice';
export { toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
