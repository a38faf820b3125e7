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
export { selectStartUnderWay } from './startUnderWay';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
