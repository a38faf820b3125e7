export { EVSE } from './EVSE';
export { EVSEActiveSessionInfo, EvseActiveSessionInfoTestID } from './EVSEActiveSessionInfo';
export { EvseStatusStyles } from './getEvseStatus';
export { SessionDuration } from './SessionDuration';
export { useEVSEPrice } from './useEVSEPrice';
export { useEVSEStatus } from './useEVSEStatus';
