export * from './SessionEndpoints';
export { selectActiveSessionEvseErrorCode, setActiveSessionEvseErrorCode } from './sessionSlice';
export * from './sessionStatus';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
