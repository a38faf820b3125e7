export { endpoints } from '@/core/api';

export { extractTariffProperties } from './extractTariffProperties';
export * from './TariffsEndpoints';
