/** The address of the server that the app came from; phones have none. */
export type PageOrigin = string | undefined;
