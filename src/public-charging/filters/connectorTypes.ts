import { ConnectorTypeEnum } from '@/platform/backend-client';

/** The plugs that can be filtered by, with their names, which are the same everywhere. */
export const connectorTypes = [
  [ConnectorTypeEnum.Type1, 'Type 1'],
  [ConnectorTypeEnum.Type2, 'Type 2'],
  [ConnectorTypeEnum.Type3, 'Type 3'],
  [ConnectorTypeEnum.Ccs2, 'CCS 2'],
  [ConnectorTypeEnum.Chademo, 'CHAdeMO'],
  [ConnectorTypeEnum.Schuko, 'Schuko'],
  [ConnectorTypeEnum.Catarc, 'GB/T DC'],
  [ConnectorTypeEnum.GbTAc, 'GB/T AC'],
  [ConnectorTypeEnum.J1772, 'J1772'],
  [ConnectorTypeEnum.Ccs1, 'CCS 1'],
  [ConnectorTypeEnum.Cee16, 'CEE 16'],
  [ConnectorTypeEnum.Cee32, 'CEE 32'],
  [ConnectorTypeEnum.Inductive, 'Inductive'],
  [ConnectorTypeEnum.Avcon, 'AVCON'],
  [ConnectorTypeEnum.Nema520, 'NEMA 5-20'],
  [ConnectorTypeEnum.Nacs, 'NACS'],
  [ConnectorTypeEnum.TypeEFrench, 'Type E'],
  [ConnectorTypeEnum.TypeGBritish, 'Type G'],
  [ConnectorTypeEnum.TypeJSwiss, 'Type J'],
] as const;
