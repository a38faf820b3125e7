export * from './bankQuestion';
export * from './HistoryEndpoints';
export { isPurchaseInDoubt, forgetPurchase, takeUpPurchase } from './openPurchase';
export * from './TopUpEndpoints';
export * from './VouchersEndpoints';
