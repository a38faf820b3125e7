import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { button, openMenu, press } from './onScreen';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';

const RESERVE = 'reservations.createReservation';

test('a reservation is not given up unasked, however late anybody tells of it', async ({
  page,
  backend,
}) => {
  const operation = 'reservations.getActiveReservation';
  backend.control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  const reservation = {
    ...{ id: 100, evseId: '13', evseIdentifier: '5003', status: 'active', periodMinutes: 60 },
    reservedAt: backend.control.clock({}).now,
  };
  backend.control.changeState({ path: 'accounts.full.reservation', value: reservation });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5001');
  await expect(button(page, 'Retry')).toBeVisible();
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await press(page, 'Retry');
  await button(page, 'Reserve for 15 Minutes').click();
  backend.control.release({ hold: 'late' });
  await press(page, 'Reserve for 15 Minutes');
  await expect(page.getByText('Cancel current reservation?')).toBeVisible();
  expect(callsOf(backend, RESERVE)).toEqual([]);
});

test("the menu leads to the driver's own plan, also before anybody tells that he has one", async ({
  page,
  backend,
}) => {
  const operation = 'subscriptions.getSettingSubscriptions';
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await storeLogin(page, backend, 'prepaid');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Subscription');
  backend.control.release({ hold: 'late' });
  await expect(page.getByRole('heading', { name: 'City' })).toBeInViewport();
});
