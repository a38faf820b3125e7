import { userSetupReducer } from '../user-setup/userSetupSlice';

export const reducers = { userSetup: userSetupReducer };
export { endpoints } from '@/core/api';

export * from './ProfileEndpoints';
export { useProfileStatuses } from './useProfileStatuses';
