export { askToReadAgain } from './askToReadAgain';
export { useActiveSession } from './useActiveSession';
export { useBoostSession } from './useBoostSession';
export { useChargingSession, type OffPeakOptions } from './useChargingSession';
export { useEndSession } from './useEndSession';
export { useProfileVerificationErrors } from './useProfileVerificationErrors';
export { useStartSessionErrors, type SessionError } from './useStartSessionErrors';
