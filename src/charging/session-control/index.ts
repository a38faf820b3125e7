export { useChargingSession, type OffPeakOptions } from './useChargingSession';
export { useProfileVerificationErrors } from './useProfileVerificationErrors';
export { useStartSessionErrors, type SessionError } from './useStartSessionErrors';
