/** Phone builds carry no showcase. */
export const openShowcase = (): boolean => false;
