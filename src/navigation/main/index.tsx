export * from './beyondSignIn';

/** Phones have them from the start. */
export const fetchNavigators = () => {};
