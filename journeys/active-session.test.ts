/*
 * Browser journeys through a charge under way, above all through what happens when an event, an
 * answer or the connection is missing. The control of the demo backend plays the charger and other
 * phones, while window.device plays the driver's own phone: sleep, network, links and cards. Most
 * begin with openCharge, change something behind the app's back and expect the screen to catch up.
 * Sessions are reached by their place in the list, the newest first, so a second start moves the
 * first charge from sessions.0 to sessions.1. EVSE 12 is opened with the code 5002, EVSE 13 with
 * 5003.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import type { ScriptedAnswer } from '../demo-backend/world/createScriptedAnswers';
import { callsOf, untilAnswered, untilDone } from './callsOf';
import { expect, test } from './harness';
import { alert, button, endButton, goBack, menu, openMap, startButton } from './onScreen';
import { openByCode } from './openByCode';
import { settle } from './settle';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Names the account for the control and for storeLogin alike; it is also the key in paths such as
 * accounts.full.tags.
 */
const email = 'full';
/**
 * Reads a single charge. Journeys let it fail or wait to see how the app gets on without knowing
 * how a charge has ended.
 */
const READ = 'sessions.getSessionBySessionId';

/**
 * The text can be on the page more than once, and a check on several matches would fail, so the
 * last one is taken.
 */
const summary = (page: Page) => page.getByText('Session Summary').last();
const charging = (page: Page) => page.getByRole('tab', { name: 'Charging...' });
/** The text beside a name. */
const value = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).locator('xpath=following-sibling::*');

/** The driver comes back to the app while his car charges. */
async function openCharge(page: Page, backend: DemoBackend, evseId = 13) {
  // Started and plugged in before the page opens: the app finds the charge running and has seen
  // none of its beginning.
  backend.control.session({ email, do: 'start', evseId });
  backend.control.session({ email, do: 'plugIn' });
  await storeLogin(page, backend, email);
  await page.goto('/');
  await expect(endButton(page)).toBeVisible();
  // With its live connection the app reads the charge again. Events from before are missed.
  await expect.poll(() => callsOf(backend, 'sessions.getSessionActive').length).toBeGreaterThan(1);
}

/** The charge ends, and no event tells of it. */
function endUnheard({ control }: DemoBackend) {
  // Asked with nothing to set, the clock just tells the backend's time, which may differ from that
  // of the machine.
  control.changeState({ path: 'sessions.0.stoppedAt', value: control.clock({}).now });
  control.changeState({ path: 'sessions.0.status', value: 'finished' });
}

/**
 * The end falls between going to sleep and waking, so the app can learn of it only by asking on
 * its return.
 */
async function sleepToTheEnd(page: Page, backend: DemoBackend) {
  await page.evaluate(() => window.device.background());
  endUnheard(backend);
  await page.evaluate(() => window.device.foreground());
}

test('the figures move with each event, and nothing else', async ({ page, backend }) => {
  await openCharge(page, backend, 12);
  // The observer is put in place once the charge is on the screen, so that building the page does
  // not count. The set hangs on window because a later evaluate has to find it again.
  await page.evaluate(() => {
    const changed = new Set<string>();
    Object.assign(window, { changed });
    new MutationObserver((changes) =>
      changes.forEach(({ target }) => {
        // Expected changes are kept by the name of their node: text for the figures, path for the
        // cells of the battery. Anything else is kept with its whole markup, so that a failing
        // test shows which element has moved.
        const isFigure = target.nodeType === Node.TEXT_NODE;
        const isCell = target instanceof Element && target.tagName === 'path';
        changed.add(isFigure || isCell ? target.nodeName : (target as Element).outerHTML);
      }),
    ).observe(document.body, {
      subtree: true,
      childList: true,
      attributes: true,
      characterData: true,
    });
  });
  // Power and energy come in W and Wh and are shown in thousands with two decimals: 11,000 becomes
  // 11.00 kW and 1234 becomes 1.23 kWh.
  const figures = { power: 11_000, energy: 1234, totalAmount: 0.37, carBatteryPercent: 57 };
  backend.control.session({ email, do: 'change', ...figures });
  await expect(value(page, 'Power')).toHaveText('11.00 kW');
  await expect(value(page, 'Energy')).toHaveText('1.23 kWh');
  await expect(value(page, 'Amount')).toHaveText('0.37 EUR');
  await expect(page.getByText('57%')).toBeVisible();
  await takePicture(page, 'charge');
  const changed = await page.evaluate(() => [
    ...(window as never as { changed: string[] }).changed,
  ]);
  // Sorted, because the set keeps the order in which the nodes happened to change.
  expect(changed.sort()).toEqual(['#text', 'path']);
});

test('an end that nobody has heard, or that the charger takes back, can be asked for again', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  const end = endButton(page);
  const unplug = alert(page, 'You can now unplug the cable.');
  const operation = 'sessions.createSessionEnd';
  // The first click fails, and the second gets an empty answer that confirms no end. From the
  // third on the backend answers by itself.
  backend.control.answers({ operation, answers: [{ status: 500 }, { body: {} }] });
  await end.click();
  await expect(alert(page, /^We cannot end the charging/)).toBeVisible();
  await takePicture(page, 'refused');
  await end.click();
  await expect(alert(page, /^We cannot end the charging/)).toHaveCount(0);
  // The empty answer must neither show an error nor leave the button locked.
  await expect(end).toBeEnabled();

  await end.click();
  await expect(unplug).toBeVisible();
  await takePicture(page, 'ending');
  // The charger takes the end back. The button has to return and the advice to unplug has to go,
  // as the car is charging again.
  backend.control.changeState({ path: 'sessions.0.status', value: 'active' });
  await expect(end).toBeEnabled();
  await expect(unplug).toHaveCount(0);
  await end.click();
  await expect(summary(page)).toBeVisible();
});

test("another charge's end moves nobody, nor does that of the last one when a boost begins the next", async ({
  page,
  backend,
}) => {
  await openCharge(page, backend, 58);
  // A finished charge with another id and at another EVSE than the one on the screen. Its end must
  // not open a summary.
  const earlier = { id: 5, status: 'finished', evseId: '5001', locationId: 1 };
  backend.control.event({
    event: 'listenToSessionEnded',
    email,
    payload: { session: earlier },
  });
  backend.control.session({ email, do: 'schedule' });
  // With the EVSE already finishing, a boost begins a new charge instead of changing the old one.
  // That is why the 409 is scripted for createSessionStart.
  backend.control.session({ email, do: 'change', evseStatus: 'finishing' });
  backend.control.answers({ operation: 'sessions.createSessionStart', answers: [{ status: 409 }] });
  await button(page, 'Boost Charge').click();
  await expect(alert(page, /^We cannot activate boost/)).toBeVisible();
  await button(page, 'Boost Charge').click();
  await expect(button(page, 'Boost Charge')).toHaveCount(0);
  // Without this wait the change of the amount could still hit the old charge.
  await untilDone(backend, 'sessions.createSessionStart');
  // An amount that shows up here belongs to the new charge: the screen has moved on to it instead
  // of staying with the end of the last one.
  backend.control.session({ email, do: 'change', totalAmount: 0.55 });
  await expect(value(page, 'Amount')).toHaveText('0.55 EUR');
  await expect(endButton(page)).toBeInViewport();
});

test('with a login, its charge is gone for good', async ({ page, backend }) => {
  // Installed before the page opens, so that the app's timers run on a clock the test can move.
  await page.clock.install();
  await openCharge(page, backend);
  await page.evaluate(() => window.device.background());
  // Revoked during sleep: the app first notices when it asks for something on waking.
  backend.control.revoke({ email });
  await page.evaluate(() => window.device.foreground());
  await expect(page.getByText('Your session has expired')).toBeVisible();
  // Ten seconds pass at once, time enough for a late attempt to read the charge to bring up its
  // dialog.
  await page.clock.runFor(10_000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a charge can be ended also where its location can not be read', async ({ page, backend }) => {
  const operation = 'locations.createLocations';
  // Repeated, so that the location stays unreadable for the whole journey. Retry is offered for
  // it, but the end of the charge must not depend on it.
  backend.control.answers({ operation, answers: [{ status: 500 }], repeat: true });
  await openCharge(page, backend);
  await expect(button(page, 'Retry')).toBeVisible();
  await takePicture(page, 'no-location');
  await endButton(page).click();
  await expect(summary(page)).toBeVisible();
});

test('a charge can be ended also where nobody knows its location', async ({ page, backend }) => {
  await openCharge(page, backend);
  // Unlike a failed read there is nothing to try again here: the charge itself names no location.
  backend.control.session({ email, do: 'change', locationId: null });
  await expect(page.getByText('Order', { exact: true })).toBeHidden();
  await endButton(page).click();
  await expect(summary(page)).toBeVisible();
});

test('who has read the notice reads it again with his next charge', async ({ page, backend }) => {
  await openCharge(page, backend);
  const notice = alert(page, /^Once charging is complete/);
  // Dismissed for this charge alone.
  await notice.getByRole('button').click();
  await expect(notice).toHaveCount(0);
  backend.control.session({ email, do: 'finish' });
  await expect(summary(page)).toBeVisible();
  await goBack(page);

  // The same driver at the same EVSE, but a new charge: the notice has to be back, so its
  // dismissal must not be remembered for the driver or the EVSE.
  backend.control.session({ email, do: 'start', evseId: 13 });
  backend.control.session({ email, do: 'plugIn' });
  await charging(page).click();
  await expect(notice).toBeVisible();
});

test('a charge that ended while the app slept shows its summary', async ({ page, backend }) => {
  await openCharge(page, backend);
  // Emptied, so that a read found in the log must come from the return to the app.
  backend.control.clearLog();
  await page.evaluate(() => window.device.background());
  await page.evaluate(() => window.device.foreground());
  // Something may have been written meanwhile: then it is asked twice.
  await expect.poll(() => callsOf(backend, 'sessions.getSessionActive')).not.toEqual([]);
  // A check that something is absent passes at once if it comes too early. So the answers are
  // awaited before it says that a running charge opens no summary.
  await untilAnswered(backend);
  await expect(summary(page)).toHaveCount(0);
  await sleepToTheEnd(page, backend);
  await expect(summary(page)).toBeVisible();
});

test('a charge that ended while live updates were cut shows its summary', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  // The end falls into the gap, and nothing is sent later to make up for it. The app has to read
  // again once it is connected.
  backend.control.live({ connected: false });
  endUnheard(backend);
  backend.control.live({ connected: true });
  await expect(summary(page)).toBeVisible();
});

test('a charge that ended while there was no connection shows its summary', async ({
  page,
  backend,
}) => {
  const turnOnline = async (isOnline: boolean) => {
    await page.evaluate((value) => window.device.online(value), isOnline);
    // Moves the page's clock on by four seconds, so that timers set off by the change run without
    // a real wait.
    await page.clock.runFor(4000);
  };
  await page.clock.install();
  await openCharge(page, backend);
  await turnOnline(false);
  // Awaited before the charge ends, so that the app surely knows itself to be offline at that
  // moment.
  await expect(alert(page, /may be outdated/)).toBeVisible();
  await takePicture(page, 'offline');
  endUnheard(backend);
  await turnOnline(true);
  await expect(summary(page)).toBeVisible();
});

test('who ends a charge that is over already sees its summary', async ({ page, backend }) => {
  await openCharge(page, backend);
  endUnheard(backend);
  // The app still takes the charge for active and asks for its end. It must come to the summary
  // and not to the message that ending has failed.
  await endButton(page).click();
  await expect(summary(page)).toBeVisible();
});

test('a charge that the backend no longer knows as active shows its summary', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  endUnheard(backend);
  // The event tells that no charge is active, but not which one has ended or how. The app has to
  // find that out for the summary.
  backend.control.event({ event: 'listenToSessionChanged', email, payload: { session: null } });
  await expect(summary(page)).toBeVisible();
});

test('a charge that can not be read again can be asked for until it is', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  // Repeated, so that attempts the app makes by itself fail too and the question reaches the
  // driver.
  backend.control.answers({ operation: READ, answers: [{ status: 503 }], repeat: true });
  await sleepToTheEnd(page, backend);
  await expect(page.getByRole('alertdialog')).toContainText('Something went wrong');
  await takePicture(page, 'unreadable');
  // An empty list takes the repeated failure away, so Retry gets the real answer.
  backend.control.answers({ operation: READ, answers: [] });
  await button(page, 'Retry').click();
  await expect(summary(page)).toBeVisible();
});

test('who has left the screen stays where he is when the answer comes', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  // Keeps the answer back until the driver is on the map.
  backend.control.answers({ operation: READ, answers: [{ hold: 'late' }] });
  await sleepToTheEnd(page, backend);
  await openMap(page);
  backend.control.release({ hold: 'late' });
  // The tab goes when the answer has been taken in. Waiting for that first gives the next check
  // its meaning: the summary had its chance to open and did not.
  await expect(charging(page)).toHaveCount(0);
  await expect(summary(page)).toHaveCount(0);
  await expect(menu(page)).toBeInViewport();
});

test('while the cable waits to be taken, both ways back lead to the map', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  // The charge is over for the driver, yet its tab stays while the cable is held, so the summary
  // can be reached a second time.
  backend.control.session({ email, do: 'waitForLock' });
  await expect(summary(page)).toBeVisible();
  // The app's own way back goes to the map in one step.
  await goBack(page);
  await expect(menu(page)).toBeInViewport();
  await charging(page).click();
  await expect(summary(page)).toBeVisible();
  // The browser's history takes two steps: after the first, "Period:" is still in view.
  await page.goBack();
  await expect(page.getByText('Period:')).toBeInViewport();
  await page.goBack();
  await expect(menu(page)).toBeInViewport();
});

test('whose car is still on the cable is known after a night, until another has come', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  // Leaving the page ends the run of the app. What it knows of the charge later must come from its
  // storage and from the backend.
  await page.goto('about:blank');
  const { startedAt } = backend.control.state({ path: 'sessions.0' }) as { startedAt: string };
  endUnheard(backend);
  const evse = 'locations.1.zones.1.evses.0';
  // The EVSE is done but not free: the car is still connected.
  backend.control.changeState({ path: `${evse}.status`, value: 'finishing' });
  // Only the charge point tells of the end.
  backend.control.answers({ operation: READ, answers: [{ status: 503 }], repeat: true });
  await page.goto('/');
  await openByCode(page, '5003');
  const unplug = alert(page, 'You can now unplug the cable.');
  const occupied = alert(page, /^Occupied by another user/);
  await expect(unplug).toBeVisible();
  await expect(occupied).toHaveCount(0);
  // The driver is told to unplug his own car, but he can't start here before he has.
  await expect(startButton(page)).toBeDisabled();
  await takePicture(page, 'own');
  backend.control.answers({ operation: READ, answers: [] });

  // An hour (3,600,000 ms) after his own start. A different startedAt tells that the EVSE has
  // served another charge since, so the car on the cable is no longer his.
  const next = new Date(Date.parse(startedAt) + 3_600_000).toISOString();
  backend.control.changeState({ path: `${evse}.startedAt`, value: next });
  await page.goto('/');
  await openByCode(page, '5003');
  await expect(occupied).toBeVisible();
  await expect(unplug).toHaveCount(0);
});

test('a car that has charged stays his own while another one of his charges', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  backend.control.session({ email, do: 'start', evseId: 12 });
  backend.control.session({ email, do: 'plugIn' });
  await page.evaluate(() => window.device.background());
  // The start at EVSE 12 has taken the first place, so the charge at 5003 is now the second in the
  // list.
  const path = 'sessions.1';
  backend.control.changeState({ path: `${path}.stoppedAt`, value: backend.control.clock({}).now });
  backend.control.changeState({ path: `${path}.status`, value: 'finished' });
  // The EVSE of the first charge, which still has the car on its cable.
  backend.control.changeState({ path: 'locations.1.zones.1.evses.0.status', value: 'finishing' });
  await page.evaluate(() => window.device.foreground());
  await expect(summary(page)).toBeVisible();
  // First in the app that has seen the end, then after a reload, when it can't rely on its memory.
  for (const isNewRun of [false, true]) {
    if (isNewRun) await page.goto('/');
    // Either charge may be in front by now; this waits until the app has settled on one before the
    // link is opened.
    await expect(endButton(page).or(summary(page)).first()).toBeVisible();
    await page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5003'));
    await expect(alert(page, 'You can now unplug the cable.')).toBeVisible();
    await expect(alert(page, /^Occupied by another user/)).toHaveCount(0);
  }
});

test('of two charges the app shows the one whose charge point he opens, and ends that one', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  // Started but not plugged in: with the link the app shows the second charge waiting for its car,
  // while the tab still leads to the first.
  backend.control.session({ email, do: 'start', evseId: 12 });
  await page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5002'));
  // It waits for its car, and the first one goes on.
  await expect(alert(page, /^Please, plug in/)).toBeVisible();
  await expect(charging(page)).toBeVisible();
  await page.evaluate(() => window.device.background());
  // The second charge begins and ends while the app sleeps. The summary must appear although the
  // first charge is still running.
  backend.control.session({ email, do: 'plugIn' });
  backend.control.session({ email, do: 'finish' });
  await page.evaluate(() => window.device.foreground());
  await expect(summary(page)).toBeVisible();

  // A third charge, again at 5002, so that two are active at the same time.
  backend.control.session({ email, do: 'start', evseId: 12 });
  backend.control.session({ email, do: 'plugIn' });
  // Opens a charge by the link of its charge point and tells from the battery figure whether it is
  // the right one.
  const open = async (code: string) => {
    await page.evaluate(
      (url) => window.device.openLink(url),
      `https://charge.demo.test/public/cs/${code}`,
    );
    await expect(endButton(page)).toBeVisible();
    // Only the faster one tells how full the battery is.
    await expect(page.getByText(/^\d+%$/)).toHaveCount(code === '5002' ? 1 : 0);
    await takePicture(page, code);
  };
  // There and back again, so that the choice follows the link and not the order of the starts.
  await open('5002');
  await open('5003');
  await open('5002');
  await endButton(page).click();
  await expect(summary(page)).toBeVisible();
  // The third start is at 0 and the first at 2. The one between them had ended before and is left
  // out.
  const statuses = [0, 2].map((index) =>
    backend.control.state({ path: `sessions.${index}.status` }),
  );
  expect(statuses).toEqual(['finished', 'active']);
  // With one charge ended, the tab must lead to the one still running and not to the summary just
  // seen.
  await goBack(page);
  await charging(page).click();
  await expect(endButton(page)).toBeVisible();
});

/** The driver has begun a second charge, and its car isn't there yet. */
async function startSecond(page: Page, backend: DemoBackend) {
  // Opens the second charge point; the journeys use it again to come back to the waiting start.
  const open = () =>
    page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5002'));
  // An answer stays in force until the same name is scripted anew. Called with a name alone, it
  // hands the operation back to the backend.
  const script = (name: string, ...answers: ScriptedAnswer[]) =>
    backend.control.answers({ operation: `sessions.${name}`, answers, repeat: true });
  const waiting = alert(page, /^Please, plug in/);
  // The second start first, then the charge that was there before.
  const statuses = () =>
    [0, 1].map((index) => backend.control.state({ path: `sessions.${index}.status` }));
  await openCharge(page, backend);
  const { id } = backend.control.state({ path: 'sessions.0' }) as { id: number };
  // The id the backend gives next, one above the last. If it did not match, the app would look for
  // a charge that does not exist.
  const session = { id: id + 1, evseId: '5002', locationId: 1, status: 'starting' };
  script('optionsSessionStart', { body: {} });
  script('createSessionStart', { hold: 'start', body: { session } });
  await open();
  await startButton(page).click();
  // The scripted answer creates nothing, so the charge is started through the control while the
  // app's own request is still held. When the answer arrives, the charge it names is there.
  backend.control.session({ email, do: 'start', evseId: 12 });
  backend.control.release({ hold: 'start' });
  await expect(waiting).toBeVisible();
  // A minute ahead of the backend's clock, which makes the second start clearly the later request
  // of the two.
  const later = new Date(Date.parse(backend.control.clock({}).now) + 60_000).toISOString();
  backend.control.changeState({ path: 'sessions.0.requestedAt', value: later });
  return { open, script, waiting, statuses };
}

test('while a second start waits for its car, the first charge is the one to see and to end', async ({
  page,
  backend,
}) => {
  const { open, script, waiting, statuses } = await startSecond(page, backend);
  // The first round stays in the running app, where reading a single charge fails. The second
  // starts it afresh with real answers. In both the tab must lead to the running charge and the
  // link to the waiting start.
  for (const isNewRun of [false, true]) {
    if (isNewRun) await page.goto('/');
    else script('getSessionBySessionId', { status: 503 });
    await charging(page).click();
    await expect(endButton(page)).toBeVisible();
    await takePicture(page, isNewRun ? 'new run' : 'other');
    await open();
    await expect(waiting).toBeVisible();
    await takePicture(page, isNewRun ? 'new run waits' : 'waits');
    // Lifts the failure before the reload of the next round.
    script('getSessionBySessionId');
  }
  await charging(page).click();
  await endButton(page).click();
  await expect(summary(page)).toBeVisible();
  // The button has ended the first charge, although the waiting start is the newer one.
  expect(statuses()).toEqual(['starting', 'finished']);
  await goBack(page);
  await open();
  await expect(waiting).toBeVisible();
  backend.control.session({ email, do: 'plugIn' });
  await expect(endButton(page)).toBeVisible();
  // The battery figure shows that this is the charge at 5002, whose car has now come.
  await expect(page.getByText(/^\d+%$/)).toBeVisible();
});

// Two ways in which the first charge can be over. In both its summary is due, and the start at
// 5002 must not be taken for it.
for (const status of ['unknown', 'finished']) {
  test(`nobody ends the start that waits in the place of a charge that is ${status}`, async ({
    page,
    backend,
  }) => {
    const { open, waiting } = await startSecond(page, backend);
    await charging(page).click();
    await expect(endButton(page)).toBeVisible();
    backend.control.changeState({ path: 'sessions.1.status', value: status });
    // With two cars that doesn't say whose charge is over.
    backend.control.event({ event: 'listenToSessionChanged', email, payload: { session: null } });
    await expect(summary(page)).toBeVisible();
    await open();
    // The start has outlived the end of the other charge and still waits for its car.
    await expect(waiting).toBeVisible();
  });
}

test('that one charge can not be ended is told also on the screen of the other', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  const operation = 'sessions.createSessionEnd';
  // Held first and failed later, so that the driver is already with his second charge when the
  // refusal comes.
  backend.control.answers({ operation, answers: [{ status: 500, hold: 'end' }] });
  await endButton(page).click();
  backend.control.session({ email, do: 'start', evseId: 12 });
  backend.control.session({ email, do: 'plugIn' });
  await page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5002'));
  // Makes sure that the other charge is on the screen before the failure is let through.
  await expect(page.getByText(/^\d+%$/)).toBeVisible();
  backend.control.release({ hold: 'end' });
  await expect(page.getByText(/^We cannot end the charging/)).toBeVisible();
});

test('a planned charge says when it goes on, and a boost does not wait', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend, 58);
  // Paused by a plan with the EVSE still in use, so a boost changes this same charge. The failure
  // is therefore scripted for updateSession and not for a new start.
  backend.control.session({ email, do: 'schedule' });
  await expect(alert(page, /Charging will resume at full power at \d\d:\d\d when/)).toBeVisible();
  backend.control.session({ email, do: 'useAllowance' });
  await expect(page.getByText('You have 15.50 kWh free left')).toBeVisible();
  await takePicture(page, 'planned');
  backend.control.answers({ operation: 'sessions.updateSession', answers: [{ status: 500 }] });
  await button(page, 'Boost Charge').click();
  await expect(alert(page, /^We cannot activate boost/)).toBeVisible();
  // The scripted failure is used up, so this attempt goes through and has to take the message
  // away.
  await button(page, 'Boost Charge').click();
  await expect(alert(page, /^We cannot activate boost/)).toHaveCount(0);
});

test('the charger, the bank and the car can ask something of the driver', async ({
  page,
  backend,
}) => {
  // Goes into the country's own settings, which settingsOf lays over the common ones. It is set
  // before the app opens, so that the app starts with this payment processor.
  const value = { paymentProcessor: { type: 'Stripe', publishableKey: 'pk_test_demo' } };
  backend.control.changeState({ path: 'countries.NL.payments', value });
  await openCharge(page, backend);
  backend.control.session({ email, do: 'reportError' });
  await expect(alert(page, /^Connector lock failure/)).toBeVisible();

  backend.control.session({ email, do: 'askBank' });
  // Decides beforehand how the bank will answer, as the button sets off the check at once.
  await page.evaluate(() => window.device.card('decline'));
  await button(page, 'Authenticate now').click();
  await expect(page.getByText('Strong Customer Authentication failed')).toBeVisible();
  await takePicture(page, 'bank');
  // Who can't prove it can still end the charge, and is asked again when he comes back to it.
  await button(page, 'Cancel').click();
  // A trial checks that the button can be clicked without clicking it: the charge has to go on for
  // the rest of the journey.
  await endButton(page).click({ trial: true });
  // Leaving the charge and coming back brings the bank's question up again, this time to be
  // answered well.
  await openMap(page);
  await charging(page).click();
  await page.evaluate(() => window.device.card('succeed'));
  await button(page, 'Authenticate now').click();
  await expect(button(page, 'Authenticate now')).toHaveCount(0);

  backend.control.session({ email, do: 'detectVehicle' });
  await takePicture(page, 'car');
  // On another screen the back button is no answer to what is asked here.
  await openMap(page);
  await expect(menu(page)).toBeInViewport();
  // Pressed with the map in front. The question on the other screen has to survive it, or there
  // would be no Cancel to click below.
  await page.keyboard.press('Escape');
  await charging(page).click();
  await button(page, 'Cancel').click();
  await expect(button(page, 'Confirm')).toHaveCount(0);
  // Asked anew, to try the other answer as well.
  backend.control.session({ email, do: 'detectVehicle' });
  await button(page, 'Confirm').click();
  // Confirming leads away from the charge, while Cancel has left the driver on it.
  await expect(endButton(page)).not.toBeInViewport();
});

test('what another phone has said of a recognised car is asked no longer', async ({
  page,
  backend,
}) => {
  await openCharge(page, backend);
  backend.control.session({ email, do: 'detectVehicle' });
  await expect(button(page, 'Confirm')).toBeVisible();
  // Nothing may be under way when the app goes to sleep, so that it learns the new name from what
  // it reads on waking.
  await settle(page, backend);
  await page.evaluate(() => window.device.background());
  const tags = backend.control.state({ path: 'accounts.full.tags' }) as object[];
  // The recognised car is the last of the tags: with three of them the path ends in tags.2.name.
  const path = `accounts.full.tags.${tags.length - 1}.name`;
  // Giving the car a name is the answer to the question, here as if it came from another phone.
  backend.control.changeState({ path, value: 'Estate' });
  await page.evaluate(() => window.device.foreground());
  await expect(button(page, 'Confirm')).toHaveCount(0);
  // The question goes by itself, and the driver stays with his charge.
  await expect(endButton(page)).toBeInViewport();
});
