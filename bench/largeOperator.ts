/*
 * Measures what an operator of unusual size costs a driver: the wait for the nearest of many
 * chargers, and the traffic while one large location is open. Both fill the demo backend through
 * its control before a phone is opened, so that the app finds the data at its first read. They
 * reset the backend before and after, so that other measurements can share it.
 */
import type { Browser } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import type { DemoLocation } from '../demo-backend/seeds/locations';
import { openPhone } from './timeWaits';

const CHARGERS = 50_000;
/** Beside a road between two towns. */
const PLACE = [51.62, 6.02];

/** Milliseconds from a signed-in start to the charger that is nearest to the driver. */
export async function timeNearest(browser: Browser, backend: DemoBackend, delayMs: number) {
  const { control } = backend;
  control.reset();
  control.chargers({ count: CHARGERS });
  const locations = Object.values(control.state({ path: 'locations' }) as DemoLocation[]);
  const measure = ({ location }: DemoLocation) => {
    const [latitude = 0, longitude = 0] = location.split(',').map(Number);
    // A degree of longitude is shorter than one of latitude away from the equator. At 51.62 the
    // factor is about 0.62; without it a charger to the east or west would seem too far away.
    const aside = Math.cos((latitude * Math.PI) / 180);
    return Math.hypot(latitude - PLACE[0]!, (longitude - PLACE[1]!) * aside);
  };
  const nearest = locations.reduce((one, other) => (measure(other) < measure(one) ? other : one));

  const page = await openPhone(browser, backend, delayMs);
  await page.goto(`/?position=${PLACE}`);
  // Counted from the start of the navigation, since the page's own clock begins there.
  const time = await page.evaluate((name) => window.untilStill(name), `marker-pin-${nearest.id}`);
  await page.context().close();
  control.reset();
  return time;
}

const PLUGS = 200;
/** Cars that tell their state of charge once a minute. */
const CARS = 130;
const MINUTE = 60_000;

/** What a large location costs a driver who has it open, while cars charge there. */
export async function measureHub(browser: Browser, backend: DemoBackend) {
  const { control } = backend;
  control.reset();
  const path = 'locations.2.zones.0.evses';
  // The first plug serves as the pattern. The copies differ only in id and identifier, so they
  // share its type and status.
  const [evse] = control.state({ path }) as object[];
  const value = Array.from({ length: PLUGS }, (_, index) => ({
    ...evse,
    id: `${9000 + index}`,
    identifier: `${7000 + index}`,
  }));
  control.changeState({ path, value });
  const page = await openPhone(browser, backend, 0);
  await page.goto('/?position=52.3724,4.9003');
  await page.getByTestId('marker-pin-2').click();
  await page.getByRole('button', { name: /^Type 2/ }).click();
  await page.getByText('ID: 7000').waitFor();
  // Lets the requests that opening the location causes run out, so that the count below holds what
  // the events cause.
  await page.waitForTimeout(5000);

  let requests = 0;
  let bytes = 0;
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.enable');
  devTools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    requests++;
    bytes += encodedDataLength;
  });
  // Spreads the events evenly: 60,000 / 130 is one about every 462 ms. They go to plugs 9000 to
  // 9129, all of them among the 200 created above.
  for (let car = 0; car < CARS; car++) {
    const payload = { location_id: 2, evse_id: `${9000 + car}`, soc_percent: 50 };
    control.event({ event: 'listenToEVSEChargingPercentageChanged', payload });
    await page.waitForTimeout(MINUTE / CARS);
  }
  await page.context().close();
  control.reset();
  return { requests, kB: Math.round(bytes / 1024) };
}
