export * from './HistoryEndpoints';
export { TopUpCacheKeys } from './TopUpCacheKeys';
export * from './TopUpEndpoints';
export * from './VouchersEndpoints';
