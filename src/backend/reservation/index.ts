export { endpoints } from '@/core/api';

export * from './ReservationEndpoints';
