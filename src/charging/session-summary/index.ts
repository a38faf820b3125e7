export { SessionSummaryScreen } from './SessionSummaryScreen';
