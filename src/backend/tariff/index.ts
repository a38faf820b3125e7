import { api } from '@/core/api';

export { extractTariffProperties } from './extractTariffProperties';
export * from './TariffsEndpoints';

export const endpoints = { [api.reducerPath]: api.reducer };
