/*
 * Interrupts a sign-in at each backend call it depends on, and compares what the phone stores
 * before and after. Two kinds of arrival, somebody without an account and a guest with a debt, are
 * crossed with five cuts, which makes ten tests. Each test walks through STEPS on the same phone,
 * so whatever one cut left behind would also show in the rounds after it. At the end the sign-in
 * runs without a cut and has to succeed.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { SDK } from '../src/platform/backend-client/SDK';
import { OAUTH } from '../src/platform/backend-client/startClient';
import { callsOf, untilAnswered } from './callsOf';
import { arriveAsVisitor, GUEST_CHARGER, startAsGuest } from './chargeAsGuest';
import { expect, test } from './harness';
import { button, endButton } from './onScreen';
import { storeLogin } from './storeLogin';

/** All that a sign-in needs of the backend. */
const STEPS = [
  'token.login-link',
  'profile.getProfile',
  'settings.getSettingUser',
  'payment.getProfilePaymentMethods',
  'sessions.getSessionActive',
  'content.getTerms',
  'settings.getSettingPayments',
];

interface Phone {
  page: Page;
  backend: DemoBackend;
}

/**
 * One name for the held answer, shared by the cuts that hold it and the release in the test.
 */
const hold = 'step';

/** What happens in the middle of it. */
const cuts: Record<string, { answer: object; act?: (page: Page) => Promise<unknown> }> = {
  'is refused': { answer: { status: 403 } },
  fails: { answer: { status: 503 } },
  'loses the network': { answer: { drop: true } },
  'is left by the way back': { answer: { hold }, act: (page) => page.goBack() },
  'ends with the app': { answer: { hold }, act: (page) => page.reload() },
};

/**
 * A fresh link is made for each attempt, by a client of its own beside the app. The newest mail is
 * the last in the mailbox, so at(-1) picks the link just asked for.
 */
const openLink = async ({ page, backend }: Phone) => {
  const client = new SDK(backend.url, OAUTH, undefined, () => {});
  await client.registration().createLoginLink({ email: 'full@demo.test' });
  const link = backend.control.mailbox().at(-1)!.link!;
  await page.evaluate((address) => window.device.openLink(address), link);
};

/** Whose phone it is, for all that is stored. */
const lookUp = (page: Page) =>
  page.evaluate(() => [
    sessionStorage.getItem('credentials:auth.token'),
    localStorage.getItem('kv:auth.provider'),
    localStorage.getItem('kv:is_ad_hoc'),
    // His own may change.
    Object.keys(JSON.parse(localStorage.getItem('kv:session.cars_on_cable') ?? '{}')),
  ]);

const somebody = async ({ page, backend }: Phone) => {
  await storeLogin(page, backend, null, { terms_accepted: true });
  await page.goto('/');
};

/** He owes for his charge, which keeps him a guest. */
const guest = async ({ page, backend }: Phone) => {
  await arriveAsVisitor(page, backend, 'LT', GUEST_CHARGER);
  await startAsGuest(page);
  await expect(endButton(page)).toBeVisible();
  // The guest's address isn't known beforehand. It can be looked up only after the charge has
  // started, when his account is there.
  const accounts = Object.keys(backend.control.state({ path: 'accounts' }) as object);
  const email = accounts.find((key) => /^guest/.test(key))!;
  backend.control.session({ email, do: 'advance', minutes: 30 });
  // The failed payment is set before the session finishes, so that it ends with 5 still due and
  // Pay Now appears.
  backend.control.session({ email, do: 'change', paymentStatus: 'failed', amountDue: 5 });
  backend.control.session({ email, do: 'finish' });
  await expect(button(page, 'Pay Now')).toBeVisible();
};

for (const [who, arrive] of Object.entries({ somebody, 'a guest': guest })) {
  for (const [what, { answer, act }] of Object.entries(cuts)) {
    test(`a sign-in of ${who} that ${what} leaves the phone as it was`, async ({
      page,
      backend,
    }) => {
      // Triples the time limit, as one test goes through seven cut sign-ins and a whole one.
      test.slow();
      const { control } = backend;
      const signIn = async () => {
        await openLink({ page, backend });
        const reminder = page.getByRole('alertdialog').getByRole('button');
        // A guest gets a dialog first, and the sign-in goes on only when its button is pressed.
        if (arrive === guest) await reminder.click();
      };
      await arrive({ page, backend });
      // Taken once, before the first cut, so every round is measured against the untouched phone
      // and small losses can't add up unnoticed.
      const before = await lookUp(page);
      for (const operation of STEPS) {
        // Empties the log so that the poll below counts calls of this round only.
        control.clearLog();
        control.answers({ operation, answers: [answer], repeat: true });
        await signIn();
        // The cut must come in the middle: going back or reloading before the call is made would
        // interrupt an earlier step than the one named.
        await expect.poll(() => callsOf(backend, operation).length).toBeGreaterThan(0);
        if (act) await act(page);
        else await expect(page.getByText('we are unable to log you in')).toBeVisible();
        // Lifted before the next round, or this step would also fail while a later one is being
        // tested.
        control.answers({ operation, answers: [] });
        if (act) {
          // Let go only after he has left, so the answer comes late, to a sign-in that nobody
          // waits for any more. It must not be stored then either.
          control.release({ hold });
          await untilAnswered(backend);
        }
        await page.waitForLoadState('networkidle');
        expect(await lookUp(page), operation).toEqual(before);
      }
      await signIn();
      await expect(page.getByText(/^Welcome! full@demo.test/)).toBeVisible();
    });
  }
}
