export { describeRequestFailure } from './describeRequestFailure';
export { PrivateChannels, PublicChannels } from './liveEvents';
export { Paths, type OAuth2Config, type OAuth2Token } from './protocol';
export * from './records';
export { isLoginOver, loginIsOver, RequestError } from './RequestError';
export { SDK } from './SDK';
