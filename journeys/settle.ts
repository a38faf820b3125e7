import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { untilAnswered } from './callsOf';
import { expect } from './harness';

/** It reaches an app that hears what happens. */
const NO_NEWS = { event: 'listenToEVSEAvailable', payload: { location_id: 0, evse_id: 0 } };

export const hearEvents = ({ control }: DemoBackend) =>
  expect.poll(() => control.event(NO_NEWS).reached).toBe(1);

/** Until all is answered, and for a second nothing is asked, also not what was missed before it heard events. */
export async function settle(page: Page, backend: DemoBackend) {
  await hearEvents(backend);
  for (let asked = -1; asked < backend.control.log().length; await page.waitForTimeout(1000)) {
    await untilAnswered(backend);
    asked = backend.control.log().length;
  }
}
