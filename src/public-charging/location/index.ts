export { formatPower } from './formatPower';
export { getConnectorsForLocation } from './getConnectorsForLocation';
export { Location } from './Location';
export { BOTTOM_DRAWER_HEADER_CONNECTORS_LIMIT, LocationConnectors } from './LocationConnectors';
export { LocationDistance } from './LocationDistance';
export { LocationTitle } from './LocationTitle';
export { startNavigation } from './startNavigation';
