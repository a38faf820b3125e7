export { Connector } from './Connector';
export type { ConnectorVariant } from './connectorIconsMap';
