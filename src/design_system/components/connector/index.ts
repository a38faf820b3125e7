export { Connector, type ConnectorProps } from './Connector';
export type { ConnectorVariant } from './connectorIconsMap';
