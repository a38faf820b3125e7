export { askToReadAgain } from './askToReadAgain';
export { useActiveSession } from './useActiveSession';
export { useBoostSession } from './useBoostSession';
export { useChargingSession } from './useChargingSession';
export { useEndSession } from './useEndSession';
export { useOpenCharge } from './useOpenCharge';
export { useStart } from './useStart';
export { useStartSessionErrors, type SessionError } from './useStartSessionErrors';
