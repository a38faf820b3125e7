export * from './ProfileEndpoints';
export { useProfileStatuses } from './useProfileStatuses';
