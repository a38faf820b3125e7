export { extractTariffProperties } from './extractTariffProperties';
export * from './TariffsEndpoints';
