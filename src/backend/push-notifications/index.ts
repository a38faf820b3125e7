export { endpoints } from '@/core/api';

export { usePushNotifications } from './usePushNotifications';
