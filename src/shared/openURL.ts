import { links } from '@/platform/links';

/** Hands an address to the system. Where nothing opens it, the promise is rejected without a reason. */
export const openURL = (url: string) => links.open(url).catch(() => Promise.reject());
