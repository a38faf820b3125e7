export * from './SessionEndpoints';
export { selectCarsOnCable } from './carOnCable';
export { selectGuestCharge } from './guestCharge';
export {
  selectActiveSessionEvseErrorCode,
  selectRefusedCardId,
  setActiveSessionEvseErrorCode,
} from './sessionSlice';
export * from './sessionStatus';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
