export { endpoints } from '@/core/api';

export * from './LocationEndpoints';
