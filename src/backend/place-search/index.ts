export { endpoints } from '@/core/api';

export * from './MapPlacesEndpoints';
