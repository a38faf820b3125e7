/** For reads outside of components: the backend is asked, whatever the cache holds. */
export const afresh = { forceRefetch: true, subscribe: false } as const;
