export * from './SessionEndpoints';
export {
  findOwnCar,
  selectActiveSessionEvseErrorCode,
  selectCarsOnCable,
  selectRefusedCardId,
  setActiveSessionEvseErrorCode,
  type CarOnCable,
  type CarsOnCable,
} from './charges';
export { selectGuestCharge } from './guestCharge';
export * from './sessionStatus';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
