import { useAppSelector } from '../store';
import { selectHasUser, selectIsAuthenticated } from './authenticationSlice';

/** The options of a read that only a signed-in driver may make, and only while all conditions hold. */
export const useIfSignedIn = (...conditions: unknown[]) => ({
  skip: ![useAppSelector(selectIsAuthenticated), ...conditions].every(Boolean),
});

/** The same for a read that a guest may make as well. */
export const useIfSignedInOrGuest = () => ({
  skip: !useAppSelector(selectHasUser),
});
