import { api } from '@/core/api';

export * from './ReservationEndpoints';

export const endpoints = { [api.reducerPath]: api.reducer };
