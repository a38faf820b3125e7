export { describeRequestFailure } from './describeRequestFailure';
export * from './enumerations';
export { PrivateChannels, PublicChannels } from './liveEvents';
export type { OAuth2Config, OAuth2Token } from './protocol';
export type * from './records';
export { RequestError } from './RequestError';
export { SDK } from './SDK';
