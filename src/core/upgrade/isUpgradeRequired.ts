import { getResponseStatus } from '../api';

/** The backend no longer serves this version of the app. */
export const isUpgradeRequired = (error: unknown) => getResponseStatus(error) === 426;
