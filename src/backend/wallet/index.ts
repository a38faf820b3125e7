export * from './bankQuestion';
export * from './HistoryEndpoints';
export { forgetPurchase, takeUpPurchase } from './openPurchase';
export * from './TopUpEndpoints';
export * from './VouchersEndpoints';
