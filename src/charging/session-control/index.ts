export { askToReadAgain } from './askToReadAgain';
export { useActiveSession } from './useActiveSession';
export { useBoostSession } from './useBoostSession';
export { useChargingSession, type OffPeakOptions } from './useChargingSession';
export { useEndSession } from './useEndSession';
export { useStart } from './useStart';
export { type SessionError } from './useStartSessionErrors';
