import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { expect } from './harness';

/** It reaches an app that hears what happens. */
const NO_NEWS = { event: 'listenToEVSEAvailable', payload: { location_id: 0, evse_id: 0 } };

export const hearEvents = ({ control }: DemoBackend) =>
  expect.poll(() => control.event(NO_NEWS).reached).toBe(1);

/** Until the app has asked for nothing for a second, also not for what it has missed before it heard events. */
export async function settle(page: Page, backend: DemoBackend) {
  await hearEvents(backend);
  for (let asked = -1; asked < backend.control.log().length; await page.waitForTimeout(1000)) {
    asked = backend.control.log().length;
  }
}
