export { ActiveReservationAlert } from './reservation/ActiveReservationAlert';
export { useActiveReservation } from './reservation/useActiveReservation';
export { useReservation } from './reservation/useReservation';
