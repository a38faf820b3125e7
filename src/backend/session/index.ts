export {
  askForCharge,
  openCharge,
  selectIsChargeLost,
  selectShownId,
  takeNews,
} from './activeCharge';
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
export { showEnd } from './payCharge';
export * from './SessionEndpoints';
export * from './sessionStatus';
export type { SessionStart } from './startCharge';
export { selectStartUnderWay } from './startUnderWay';
export { isStartRefused, toSessionStartError, type SessionStartError } from './toSessionStartError';
export { useHasRunningSession } from './useHasRunningSession';
