export * from './ReservationEndpoints';
export { whenKept } from './whenKept';
