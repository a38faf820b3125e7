export * from './SessionEndpoints';
export { selectActiveSessionEvseErrorCode, setActiveSessionEvseErrorCode } from './sessionSlice';
export * from './sessionStatus';
export { toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
