import type { PageOrigin } from './types';

// Jest runs these forms without a page.
export const pageOrigin: PageOrigin = typeof location === 'undefined' ? undefined : location.origin;
