export * from './SessionEndpoints';
export { isOwnCar, selectCarsOnCable, selectOthers } from './carsOnCable';
export { selectGuestCharge } from './guestCharge';
export {
  selectActiveSessionEvseErrorCode,
  selectRefusedCardId,
  setActiveSessionEvseErrorCode,
} from './sessionSlice';
export * from './sessionStatus';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
