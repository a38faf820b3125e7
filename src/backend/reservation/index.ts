export { endpoints } from '@/core/api';

export * from './ReservationEndpoints';
export { whenKept } from './whenKept';
