export { PricesPrognosisScreen } from './PricesPrognosisScreen';
export { useChartTime } from './useChartTime';
