export * from './SessionEndpoints';
export {
  findOwnCar,
  selectCarsOnCable,
  selectOthers,
  type CarOnCable,
  type CarsOnCable,
} from './carsOnCable';
export { selectGuestCharge } from './guestCharge';
export { givesWay } from './sessionNews';
export {
  selectActiveSessionEvseErrorCode,
  selectRefusedCardId,
  selectStartedId,
  setActiveSessionEvseErrorCode,
  setStartedId,
} from './sessionSlice';
export * from './sessionStatus';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
