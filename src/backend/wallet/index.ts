export * from './bankQuestion';
export * from './HistoryEndpoints';
export * from './TopUpEndpoints';
export * from './VouchersEndpoints';
