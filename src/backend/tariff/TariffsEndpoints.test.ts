/** @jest-environment node */
import { format } from 'date-fns/format';

import { skipWaits, startStoreForEach } from '@/core/start/startStore';

import { TariffsEndpoints } from '.';

const { getTariffTouPricePeriods, getTariffPricePeriods, getTariffOffPeakSettings } =
  TariffsEndpoints.endpoints;

interface Result {
  data?: unknown;
  error?: unknown;
}

/**
 * Taken once, in local time, so that the request and the expected args hold the same string.
 */
const today = format(new Date(), 'yyyy-MM-dd');

const app = startStoreForEach();

// Tries are the first call plus the retries: 3 where `maxRetries` is 2, and 6 where the endpoint
// sets no limit of its own. The second row also shows that the tariff id '10' goes out as the
// number 10.
test.each([
  [
    'getTariffTouByEvseIdPricePeriods',
    3,
    () => app.store.dispatch(getTariffTouPricePeriods.initiate('11')),
    ['11'],
    expect.objectContaining({ granularity: 1 }),
  ],
  [
    'getTariffByTariffGroupPricePeriods',
    3,
    () => app.store.dispatch(getTariffPricePeriods.initiate({ tariffId: '10', date: today })),
    [10, today],
    expect.arrayContaining([expect.objectContaining({ startTime: expect.any(String) })]),
  ],
  [
    'getChargePointByEvseIdOffPeakSettings',
    6,
    () => app.store.dispatch(getTariffOffPeakSettings.initiate('11')),
    ['11'],
    11,
  ],
])('%s is asked %i times at most', async (name, tries, read, args, answer) => {
  const operation = `tariffs.${name}`;
  const failures = (count: number) => Array.from({ length: count }, () => ({ status: 500 }));
  // As many failures as tries, so the retries run out and the error comes through.
  app.control.answers({ operation, answers: failures(tries) });
  expect((await skipWaits<Result>(read)).error).toMatchObject({ response: { status: 500 } });
  // One failure fewer lets the last try succeed.
  app.control.answers({ operation, answers: failures(tries - 1) });
  expect((await skipWaits<Result>(read)).data).toEqual(answer);

  const asked = app.control.log();
  // Both reads use up all their tries, so 3 tries make 6 calls.
  expect(asked).toHaveLength(2 * tries);
  expect(asked.at(-1)).toMatchObject({ operation, args });
});
