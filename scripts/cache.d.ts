/**
 * Types for cache.js, which finds `sharedCache` once, when it is loaded.
 */
export const sharedCache: string;
export function removeOldFolders(parent: string): void;
