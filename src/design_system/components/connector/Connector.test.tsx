/*
 * Checks the map of plug drawings against a path pattern and the backend's connector types, and
 * that a plug without a drawing renders nothing.
 */
import { render, screen } from '@testing-library/react-native';

import { ConnectorTypeEnum } from '@/platform/backend-client';

import { Connector } from './Connector';
import { connectorIconsMap } from './connectorIconsMap';

const drawings = Object.entries(connectorIconsMap);

test.each(drawings)('%s is one drawn path', (_name, { viewBox, d }) => {
  expect(viewBox).toMatch(/^0 0 \d+ \d+$/);
  expect(d).toMatch(/^M[\d .,MmLlHhVvAaZz-]+z$/);
});

test('every plug of the backend but three has a face', () => {
  const missing = Object.values(ConnectorTypeEnum).filter((type) => !(type in connectorIconsMap));
  expect(missing.sort()).toEqual(['chaoji', 'nema-6-30', 'nema-6-50']);
});

test('a plug without a face takes no room', () => {
  render(<Connector variant="chaoji" />);
  expect(screen.toJSON()).toBeNull();
});
