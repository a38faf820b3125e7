import type { Locator, Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import type { Control } from '../demo-backend/server/createControl';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import {
  alert,
  button,
  endButton,
  field,
  goBack,
  heading,
  menu,
  openMenu,
  press,
  startButton,
} from './onScreen';
import { openByCode } from './openByCode';
import { hearEvents, settle } from './settle';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

interface Missed {
  /** What happens elsewhere. */
  name: string;
  account?: string;
  /** What has happened before. */
  prepare?: (control: Control) => void;
  /** To the screen that the driver has before his eyes. */
  way?: (page: Page) => Promise<unknown>;
  /** What it shows until then. */
  before: (page: Page) => Locator;
  change: (control: Control) => void;
  /** What takes its place, or just that it goes. */
  after?: (page: Page) => Locator;
  /** What a press does then. */
  thenPress?: (page: Page) => Promise<unknown>;
}

const email = 'full';
const ORDER = '/?position=52.3724,4.9003';
const HOST = 'https://charge.demo.test/';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const openFromMenu = (...steps: string[]) =>
  async function open(page: Page) {
    await openMenu(page);
    for (const step of steps) await page.getByText(step, { exact: true }).last().click();
  };

/** The driver's charge, as if he had begun it with his card. */
const charge = (control: Control, evseId = 13) => {
  control.session({ email, do: 'start', evseId });
  control.session({ email, do: 'plugIn' });
};

const reservation = {
  id: 100,
  evseId: '13',
  evseIdentifier: '5003',
  status: 'active',
  periodMinutes: 60,
};
const reserve = (control: Control) =>
  control.changeState({
    path: 'accounts.full.reservation',
    value: { ...reservation, reservedAt: control.clock({}).now },
  });

const UNPAID = 77;
const setPayment = (paymentStatus: string, amountDue: number) => (control: Control) => {
  const sessions = control.state({ path: 'sessions' }) as { id: number }[];
  const path = `sessions.${sessions.findIndex(({ id }) => id === UNPAID)}.changes`;
  control.changeState({ path, value: { paymentStatus, totalAmount: 8.4, amountDue } });
};
const openSummary = async (page: Page) => {
  await openFromMenu('Charging History')(page);
  // It is the last one.
  await button(page, 'View').first().click();
};

/** He has a reservation, and wants another charge point instead. */
const askToReplace = async (page: Page) => {
  await expect(page.getByText(/^Reserved for: /)).toBeVisible();
  await page.evaluate((url) => window.device.openLink(url), `${HOST}public/cs/5059`);
  await press(page, 'Reserve for 15 Minutes');
};
const replacement = (page: Page) => button(page, 'Yes, cancel and reserve this Charge Point');

const waitForCar = async (page: Page) => {
  await openByCode(page, '5003');
  await startButton(page).click();
};

const START_CHECK = { operation: 'sessions.optionsSessionStart' };

const payBySecondCard = (control: Control) => {
  control.changeState({ path: 'accounts.full.paymentMethods.0.default', value: false });
  control.changeState({ path: 'accounts.full.paymentMethods.1.default', value: true });
};

const remove = (control: Control, list: 'paymentMethods' | 'tags', removed: number) => {
  const path = `accounts.full.${list}`;
  const held = control.state({ path }) as { id: number }[];
  control.changeState({ path, value: held.filter(({ id }) => id !== removed) });
};

const changes: Missed[] = [
  {
    name: 'a charge begun by card',
    before: (page) => tab(page, 'Scan QR'),
    change: charge,
    after: (page) => tab(page, 'Charging...'),
    thenPress: async (page) => {
      await tab(page, 'Charging...').click();
      await endButton(page).click();
      await expect(heading(page, 'Session Summary')).toBeInViewport();
    },
  },
  {
    name: 'a charge begun by card at the charger on show',
    way: (page) => openByCode(page, '5003'),
    before: startButton,
    change: charge,
    after: endButton,
  },
  {
    name: 'the end of a charge',
    prepare: charge,
    before: endButton,
    change: (control) => control.session({ email, do: 'finish' }),
    after: (page) => heading(page, 'Session Summary'),
  },
  {
    name: 'a charge that the backend knows no longer',
    prepare: charge,
    before: endButton,
    change: (control) => control.changeState({ path: 'sessions', value: [] }),
    after: (page) => heading(page, 'Session Summary'),
  },
  {
    name: 'the end of a charge while another goes on',
    prepare: charge,
    before: endButton,
    change: (control) => {
      control.session({ email, do: 'finish' });
      charge(control, 12);
    },
    after: (page) => heading(page, 'Session Summary'),
    thenPress: async (page) => {
      await goBack(page);
      await tab(page, 'Charging...').click();
      await expect(endButton(page)).toBeInViewport();
    },
  },
  {
    name: 'a charge from its start to its end',
    way: waitForCar,
    before: (page) => alert(page, 'Please, plug in your vehicle'),
    change: (control) => {
      control.session({ email, do: 'plugIn' });
      control.session({ email, do: 'finish' });
    },
    after: (page) => heading(page, 'Session Summary'),
  },
  {
    name: 'a charge begun elsewhere instead',
    way: waitForCar,
    before: (page) => alert(page, 'Please, plug in your vehicle'),
    change: (control) => {
      control.session({ email, do: 'expire' });
      charge(control, 12);
    },
    after: (page) => alert(page, 'You already have an active session.'),
  },
  {
    name: 'a start that no car came to',
    way: waitForCar,
    before: (page) => alert(page, 'Please, plug in your vehicle'),
    change: (control) => control.session({ email, do: 'expire' }),
    after: (page) => alert(page, 'The vehicle was not connected in time.'),
    thenPress: async (page) => {
      await startButton(page).click();
      await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
    },
  },
  {
    name: 'a reservation',
    before: (page) => tab(page, 'Scan QR'),
    change: reserve,
    after: (page) => page.getByText(/^Reserved for: /),
    thenPress: async (page) => {
      await page.getByText(/^Reserved for: /).click();
      await expect(button(page, 'Cancel')).toBeInViewport();
    },
  },
  {
    name: 'the end of a reservation',
    prepare: reserve,
    before: (page) => page.getByText(/^Reserved for: /),
    change: (control) => control.changeState({ path: 'accounts.full.reservation', value: null }),
  },
  {
    name: 'the end of a reservation that he is asked to give up',
    prepare: reserve,
    way: askToReplace,
    before: replacement,
    change: (control) => control.changeState({ path: 'accounts.full.reservation', value: null }),
  },
  {
    name: 'a reservation that he is asked about, made by the second phone',
    prepare: reserve,
    way: askToReplace,
    before: replacement,
    change: (control) => {
      const value = { ...reservation, id: 101, evseId: '69', evseIdentifier: '5059' };
      control.changeState({ path: 'accounts.full.reservation', value });
    },
    after: (page) => button(page, 'Cancel'),
  },
  {
    name: 'a stranger at the charger that he is asked about',
    prepare: reserve,
    way: askToReplace,
    before: replacement,
    change: (control) => {
      const path = 'locations.6.zones.0.evses.8';
      control.changeState({ path: `${path}.isAvailable`, value: false });
      control.changeState({ path: `${path}.status`, value: 'charging' });
    },
    after: (page) => alert(page, 'Your reservation will be added to the queue.'),
  },
  {
    name: 'a payment that the bank has let through',
    prepare: setPayment('pending', 8.4),
    way: openSummary,
    before: (page) => alert(page, 'We are now processing your payment'),
    change: setPayment('paid', 0),
  },
  {
    name: 'a payment that the bank has refused',
    prepare: setPayment('pending', 8.4),
    way: openSummary,
    before: (page) => alert(page, 'We are now processing your payment'),
    change: setPayment('failed', 8.4),
    after: (page) => button(page, 'Pay Now'),
  },
  {
    name: 'a payment of a charge by the second phone',
    prepare: setPayment('failed', 8.4),
    way: openSummary,
    before: (page) => button(page, 'Pay Now'),
    change: setPayment('paid', 0),
  },
  {
    name: 'a payment of what has held a start up',
    prepare: (control) =>
      control.answers({ ...START_CHECK, answers: [{ status: 402 }], repeat: true }),
    way: (page) => openByCode(page, '5003'),
    before: (page) => button(page, 'View Unpaid Session'),
    change: (control) => control.answers({ ...START_CHECK, answers: [] }),
    after: startButton,
  },
  {
    name: 'a card that pays instead of the other',
    way: (page) => openByCode(page, '5003'),
    before: (page) => page.getByText('**** 4242'),
    change: payBySecondCard,
    after: (page) => page.getByText('**** 4444'),
  },
  {
    name: 'a card that pays instead of one that was refused',
    prepare: (control) =>
      control.answers({
        operation: 'sessions.createSessionStart',
        answers: [{ status: 405, body: {} }],
      }),
    way: waitForCar,
    before: (page) => alert(page, /failed pre-authorization/),
    change: payBySecondCard,
    thenPress: async (page) => {
      await startButton(page).click();
      await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
    },
  },
  {
    name: 'money on his balance',
    way: openFromMenu(),
    before: (page) => button(page, /^10.00 EUR/),
    change: (control) =>
      control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 50 }),
    after: (page) => button(page, /^50.00 EUR/),
  },
  {
    name: 'money that has come, in the history of his balance',
    account: 'history',
    way: openFromMenu('My Balance'),
    before: (page) => page.getByText('Charging at Station Square'),
    change: (control) => {
      const path = 'wallets.history.operations';
      const earlier = control.state({ path }) as object[];
      const prize = { ...earlier[0], timestamp: control.clock({}).now, note: 'Prize' };
      control.changeState({ path, value: [prize, ...earlier] });
    },
    after: (page) => page.getByText('Prize'),
  },
  {
    name: 'a plan that the second phone has bought',
    way: openFromMenu(),
    before: (page) => button(page, /^N\/A/),
    change: (control) => {
      const value = control.state({ path: 'subscriptions.prepaid' });
      control.changeState({ path: 'subscriptions.full', value });
    },
    after: (page) => button(page, /^City/),
  },
  {
    name: 'an automatic top-up that he is asked about',
    way: async (page) => {
      await openFromMenu('My Balance')(page);
      await press(page, 'Settings');
      await page.getByRole('switch', { name: 'Enable Top Up' }).click();
      await page.getByRole('radio').nth(1).click();
    },
    before: (page) => button(page, 'Confirm'),
    change: (control) => control.changeState({ path: 'wallets.full.automaticPackage', value: 5 }),
    thenPress: async (page) => {
      const toggle = page.getByRole('switch', { name: 'Enable Top Up' });
      await toggle.click();
      await expect(toggle).not.toBeChecked();
      await expect(toggle).toBeEnabled();
      await expect(button(page, 'Confirm')).toHaveCount(0);
    },
  },
  {
    name: 'the removal of a payment method that he is asked about',
    way: async (page) => {
      await openFromMenu('Pay via:')(page);
      await press(page, 'Delete: mastercard **** 4444');
    },
    before: (page) => button(page, 'Yes, remove'),
    change: (control) => remove(control, 'paymentMethods', 77),
  },
  {
    name: 'a new default card whose removal he is asked about',
    way: async (page) => {
      await openFromMenu('Pay via:')(page);
      await press(page, 'Delete: mastercard **** 4444');
    },
    before: (page) => button(page, 'Yes, remove'),
    change: payBySecondCard,
    thenPress: async (page) => {
      await page.getByRole('radio', { name: /4242/ }).click();
      await expect(alert(page, 'The default payment method is updated.')).toBeVisible();
      await expect(button(page, 'Yes, remove')).toHaveCount(0);
    },
  },
  {
    name: 'the removal of a card that he is asked about',
    way: async (page) => {
      await openFromMenu('RFID Cards')(page);
      await press(page, 'Remove: Key ring');
    },
    before: (page) => button(page, 'Remove RFID Tag'),
    change: (control) => remove(control, 'tags', 1),
  },
  {
    name: 'the removal of a card that he is changing',
    way: async (page) => {
      await openFromMenu('RFID Cards')(page);
      await press(page, 'Key ring');
    },
    before: (page) => button(page, 'Save'),
    change: (control) => remove(control, 'tags', 1),
    after: (page) => button(page, 'Remove: Company car'),
  },
  {
    name: 'new terms accepted by the second phone',
    prepare: (control) => control.changeState({ path: 'accounts.full.dueTerms', value: ['3'] }),
    before: (page) => button(page, 'Continue'),
    change: (control) => control.changeState({ path: 'accounts.full.dueTerms', value: [] }),
    after: (page) => tab(page, 'Find Charger'),
  },
  {
    name: 'the end of his login',
    before: menu,
    change: (control) => control.revoke({ email }),
    after: (page) => field(page, 'E-mail'),
  },
  {
    name: 'the removal of the account that he is asked about',
    way: async (page) => {
      await openFromMenu('Robin Vermeer')(page);
      await press(page, 'Remove account');
    },
    before: (page) => button(page, 'Yes, delete my account'),
    change: (control) => control.revoke({ email }),
  },
  {
    name: 'a partner chosen by the second phone',
    account: 'partner',
    before: (page) => button(page, 'Submit'),
    change: (control) =>
      control.changeState({ path: 'accounts.partner.profile.partnerIds', value: ['1'] }),
    after: (page) => tab(page, 'Find Charger'),
  },
];

type Miss = (page: Page, backend: DemoBackend, change: () => void) => Promise<void>;

const ways: Record<string, Miss> = {
  'while the phone slept': async (page, _backend, change) => {
    await page.evaluate(() => window.device.background());
    change();
    await page.evaluate(() => window.device.foreground());
  },
  'while live updates were cut': async (_page, backend, change) => {
    const { control } = backend;
    await hearEvents(backend);
    control.live({ connected: false });
    change();
    control.live({ connected: true });
  },
};

/** What a glance at another app costs: in each place only what is on the screen, whatever was open before. */
for (const [place, prepare, way, asked] of [
  [
    'on the map',
    undefined,
    async (page) => {
      await openFromMenu('My Balance')(page);
      await page.goBack();
      await expect(menu(page)).toBeInViewport();
    },
    ['locations.createLocations', 'locations.getPins'],
  ],
  [
    'at a charger',
    undefined,
    async (page) => {
      await openByCode(page, '5003');
      await expect(startButton(page)).toBeEnabled();
    },
    [
      'locations.createLocations',
      'payment.getProfilePaymentMethods',
      'profile.getProfile',
      'settings.getSettingUser',
      'subscriptions.getCanUseChargingAllowanceByEvseId',
    ],
  ],
  [
    'during a charge',
    charge,
    (page) => expect(endButton(page)).toBeVisible(),
    ['locations.createLocations'],
  ],
] satisfies [string, Missed['prepare'], (page: Page) => Promise<unknown>, string[]][]) {
  test(`a glance away ${place} asks for little`, async ({ page, backend }) => {
    prepare?.(backend.control);
    await storeLogin(page, backend, email);
    await page.goto(ORDER);
    await way(page);
    await settle(page, backend);
    backend.control.clearLog();
    await ways['while the phone slept']!(page, backend, () => {});
    const own = ['reservations.getActiveReservation', 'sessions.getSessionActive'];
    await settle(page, backend);
    const log = backend.control.log().map(({ operation }) => operation);
    expect(log.sort()).toEqual([...asked, ...own].sort());
  });
}

for (const [how, miss] of Object.entries(ways)) {
  for (const { name, account = email, ...missed } of changes) {
    test(`${name}, ${how}`, async ({ page, backend }) => {
      const { control } = backend;
      missed.prepare?.(control);
      await storeLogin(page, backend, account);
      await page.goto(ORDER);
      await missed.way?.(page);
      await expect(missed.before(page)).toBeInViewport();
      await miss(page, backend, () => missed.change(control));
      if (missed.after) await expect(missed.after(page)).toBeInViewport();
      else await expect(missed.before(page)).toHaveCount(0);
      await takePicture(page, name.replaceAll(' ', '-'));
      await missed.thenPress?.(page);
    });
  }
}

test('a payment that the bank lets through ends on its open summary', async ({ page, backend }) => {
  setPayment('pending', 8.4)(backend.control);
  await storeLogin(page, backend, email);
  await page.goto(ORDER);
  await openSummary(page);
  await expect(alert(page, 'We are now processing your payment')).toBeVisible();
  const session = { id: UNPAID, status: 'finished', paymentStatus: 'paid', amountDue: 0 };
  backend.control.event({ event: 'listenToSessionChanged', email, payload: { session } });
  await expect(alert(page, 'We are now processing your payment')).toHaveCount(0);
  // News don't have it.
  await expect(page.getByText('Charging Periods')).toBeVisible();
});

test('where no live updates get through, a charge is followed all the same', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  // As a company's network does it.
  await page.routeWebSocket(/live/, () => {});
  await storeLogin(page, backend, email);
  await page.goto(ORDER);
  await openByCode(page, '5003');
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  control.session({ email, do: 'plugIn' });
  await expect(endButton(page)).toBeVisible();
  // The charger ends it by itself.
  control.session({ email, do: 'change', paymentStatus: 'pending', amountDue: 1 });
  control.session({ email, do: 'finish' });
  await expect(heading(page, 'Session Summary')).toBeInViewport();
  const payment = alert(page, 'We are now processing your payment');
  await expect(payment).toBeVisible();
  control.session({ email, do: 'change', paymentStatus: 'paid', amountDue: 0 });
  await expect(payment).toHaveCount(0);
});

test('nor is a turn in the queue missed there, nor its end', async ({ page, backend }) => {
  const { control } = backend;
  await page.routeWebSocket(/live/, () => {});
  await storeLogin(page, backend, email);
  await page.goto(ORDER);
  await openByCode(page, '5013');
  await press(page, 'Reserve for 15 Minutes');
  await expect(page.getByText('Reservation in queue*')).toBeVisible();
  control.session({ email: 'busy', do: 'finish' });
  await expect(startButton(page)).toBeEnabled();
  control.clock({ advanceMs: 15 * 60_000 });
  await expect(button(page, 'Reserve for 15 Minutes')).toBeEnabled();
  await expect(alert(page, 'Occupied by another user')).toHaveCount(0);
});

test('while live updates come, nothing is read by the clock', async ({ page, backend }) => {
  await page.clock.install();
  charge(backend.control);
  reserve(backend.control);
  await storeLogin(page, backend, email);
  await page.goto(ORDER);
  await expect(endButton(page)).toBeVisible();
  await expect.poll(() => callsOf(backend, 'sessions.getSessionActive').length).toBeGreaterThan(1);
  await page.waitForTimeout(1000);
  backend.control.clearLog();
  await page.clock.runFor(20_000);
  await page.waitForTimeout(1000);
  expect(backend.control.log().map(({ operation }) => operation)).toEqual([]);
});

test('what has happened while he had left the starting app is there once it opens', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  control.answers({ operation: 'settings.getSettingPayments', answers: [{ hold: 'start' }] });
  await storeLogin(page, backend, email);
  await page.goto(ORDER);
  const isRead = () =>
    control.log().some((entry) => entry.operation === 'profile.getProfile' && entry.status);
  await expect.poll(isRead).toBe(true);
  await page.evaluate(() => window.device.background());
  control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 50 });
  await page.evaluate(() => window.device.foreground());
  control.release({ hold: 'start' });
  await press(page, 'Menu');
  await expect(page.getByText('50.00 EUR')).toBeVisible();
});
