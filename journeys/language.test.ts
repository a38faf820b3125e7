/*
 * Walks through the app's screens language by language, takes a picture of each and notes texts
 * that are cut. Every test makes a guide for its tag, which sets the demo backend to that language
 * and finds buttons by translation key, so the same steps serve whatever language is shown. A test
 * arranges the backend's state first, then calls open, and from then on takes turns between
 * pressing and looking. Cut texts are soft failures, so a walk goes on and gathers them, while a
 * button that can't be found ends it.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';

import type { Page } from '@playwright/test';
import { createInstance } from 'i18next';

import type { DemoBackend } from '../demo-backend';
import { content } from '../demo-backend/seeds/content';
import { nameCountry } from '../demo-backend/world/inLanguage';
import { catalogues } from '../src/translations/catalogues';
import { findCutTexts } from './findCutTexts';
import { expect, test } from './harness';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const root = path.join(__dirname, '..');
/**
 * A tag given here is run alone and as it stands, without asking whether it has a folder. The
 * default tags are left out where their folder under src/translations is missing.
 */
const wanted = process.env.LANGUAGE_TAG;
/** Long words, the other reading direction, sentences without blanks. */
const tags = wanted
  ? [wanted]
  : ['de', 'ar', 'ja'].filter((tag) => existsSync(path.join(root, 'src', 'translations', tag)));

const BACK = 'common:generic-error.back-button';

/** Finds the way by the keys of the texts on its buttons, whichever language they are in. */
function createGuide(page: Page, backend: DemoBackend, tag: string) {
  // A tag may name a special wording after "-x-": "de-x-foo" gives the language "de" and the
  // wording "foo", while plain "ar" leaves the wording null.
  const [language = tag, wording = null] = tag.split('-x-');
  // The language is made the default as well, because open passes no locale for a guest.
  backend.control.changeState({
    path: 'settings.global.translations',
    value: { defaultLanguage: language, enabledLanguages: [language], customLocaleCode: wording },
  });
  // An instance of its own leaves the global i18next alone. A key that the wording lacks is looked
  // up in the bare language and then in English. The resources are handed in, so the texts are
  // ready when init returns and its promise needs no waiting.
  const texts = createInstance();
  void texts.init({ lng: tag, fallbackLng: [language, 'en'], resources: catalogues });

  // A key that the catalogues don't know is taken as the text itself, so "City" or an e-mail
  // address can stand among the keys. The name may be a text or an accessible label, but has to
  // match in full. Where several visible elements match, the last in the document is taken, since
  // Playwright refuses to click on more than one.
  const find = (key: string) => {
    const name = texts.exists(key) ? texts.t(key) : key;
    const text = page.getByText(name, { exact: true });
    const label = page.getByLabel(name, { exact: true });
    return text.or(label).filter({ visible: true }).last();
  };

  // Goes through the keys strictly in order. A click waits for its element to turn up, so one call
  // can lead across several screens.
  async function press(...way: string[]) {
    for (const key of way) await find(key).click();
  }

  /** Takes a picture, and fails in the end where a text is cut. */
  async function look(name: string) {
    // The page has to rest first, so that the picture and the search for cut texts see the same
    // finished screen.
    await settle(page);
    await takePicture(page, name, path.join(root, '.cache', 'languages', tag, `${name}.png`));
    expect.soft(await findCutTexts(page), `"${name}" in ${tag}`).toEqual([]);
  }

  return {
    press,
    look,

    // Without an account the visitor stays a guest. With one, the profile gets the bare language
    // and the stored login the whole tag: for "de-x-foo" that is "de" in the one and "de-x-foo" in
    // the other.
    async open(account?: string) {
      if (account) {
        // Hides the path module within this block.
        const path = `accounts.${account}.profile.locale`;
        backend.control.changeState({ path, value: language });
        await storeLogin(page, backend, account, { 'user.locale': tag });
      }
      // The direction comes from the language itself: "ar" gives 1, "de" and "ja" give 0.
      const rtl = texts.dir() === 'rtl' ? 1 : 0;
      await page.goto(`/?position=52.3724,4.9003&rtl=${rtl}`);
    },

    /** Looks at what lies behind the open menu, and comes back to it. */
    async visit(name: string, ...way: string[]) {
      await press(...way);
      await look(name);
      // The number of steps back needn't be known, as it goes on until no back button is left.
      // isVisible answers at once instead of waiting, which works because look has let the page
      // settle before.
      while (await find(BACK).isVisible()) await press(BACK);
    },
  };
}

/** Until nothing loads, changes or slides any more. */
const settle = (page: Page) =>
  page.evaluate(async () => {
    const { body } = document;
    // Only transitions count. A keyframe animation that runs without end would otherwise keep the
    // loop from finishing.
    const isSliding = () => document.getAnimations().some((each) => each instanceof CSSTransition);
    // A bar with aria-valuenow shows a measured value and doesn't stand for loading; one inside a
    // hidden part of the page is passed over too.
    const isLoading = () =>
      body.querySelector('[role=progressbar]:not([aria-valuenow], [aria-hidden=true] *)');
    let before;
    // Compares the markup before and after a pause, and starts another round on any difference. It
    // has no limit of its own, so a page that never rests runs into the test's timeout.
    do {
      before = body.innerHTML;
      await new Promise((resolve) => setTimeout(resolve, 50));
      // A busy machine may have drawn nothing in that time.
      await new Promise(requestAnimationFrame);
      // The first callback runs before its frame is painted, so only the second proves that a
      // frame has been drawn.
      await new Promise(requestAnimationFrame);
    } while (before !== body.innerHTML || isSliding() || isLoading());
  });

/**
 * Hands the link to the running page instead of loading it, so it can be used only after open.
 */
const openLink = (page: Page, path: string) =>
  page.evaluate((link) => window.device.openLink(link), `https://charge.demo.test/${path}`);

// The tag is part of each title, as Playwright wants titles within a file to differ.
for (const tag of tags) {
  test(`${tag}: signing in`, async ({ page, backend }) => {
    const { open, press, look } = createGuide(page, backend, tag);
    // A locator is looked up anew at each use, so this one serves both times the address is filled
    // in.
    const field = page.getByRole('textbox');
    const terms = { isTOUEnabledForUnregisteredUsers: true };
    // Set before open, so that it holds from the first load; the steps after skipping the login
    // press buttons of these terms.
    backend.control.changeState({ path: 'settings.global.features.terms', value: terms });
    await open();
    await look('country');
    // A country's name is no key, so find takes it literally. It therefore has to be worded in the
    // tag's language.
    await press(nameCountry('DE', tag));
    await look('sign-in');
    await press('login:button-skip', 'accept-terms-of-use:continue');
    await look('guest-terms');
    await press('accept-terms-of-use:back-to-login');
    await field.fill('new@demo.test');
    await press('login:button-continue');
    await look('sign-up');
    await press('register:change-email-address');
    await field.fill('full@demo.test');
    await press('login:button-continue');
    await look('welcome-back');
    await press('login:send-login-link-button');
    await look('login-link');
    await openLink(page, 'public/password/reset/1');
    await look('new-password');
  });

  test(`${tag}: setting up an account`, async ({ page, backend }) => {
    const { open, press, look } = createGuide(page, backend, tag);
    const path = 'accounts.unverified.settings.flags.allow_user_to_add_partner';
    backend.control.changeState({ path, value: true });
    await open('unverified');
    await look('partner');
    await press('register:skip-button', 'verify:verify-profile-map-alert-title');
    await look('verify-email');
    // The inner page is the name of a picture and hides the browser's page, which look already
    // holds. Each event leads to the screen named beside it, so the e-mail address has to come
    // before the phone.
    for (const [page, type] of [
      ['verify-phone', 'email'],
      ['verified', 'phone'],
    ]) {
      const event = 'listenToVerificationProfileComplete';
      backend.control.event({ event, email: 'unverified', payload: { type } });
      await look(page!);
    }
  });

  test(`${tag}: from the map to the end of a charge`, async ({ page, backend }) => {
    const { open, press, look } = createGuide(page, backend, tag);
    const email = 'full';
    await open(email);
    await press('filters:more-options');
    await look('filters');
    await page.keyboard.press('Escape');
    await press('Order, AC');
    await look('location');
    await page.getByRole('slider').press('ArrowUp');
    await look('chargers');
    await press('info-center:tab-label');
    await look('help');
    await press('rfids:tab-label');
    await look('scanner');
    await press('scanqr:button');
    await look('enter-id');
    await page.getByRole('textbox').fill('5048');
    await press('enterCode:button');
    await look('start');
    await press('session:start.button-change-payment-method');
    await look('payment-choice');
    await press(BACK);
    // The charge is driven from the backend's side and not by buttons, in the order start, plugIn,
    // schedule. The id belongs to the number typed above: 5048 goes with 58, as 5003 goes with 13
    // elsewhere.
    backend.control.session({ email, do: 'start', evseId: 58 });
    backend.control.session({ email, do: 'plugIn' });
    backend.control.session({ email, do: 'schedule' });
    await look('charge');
    backend.control.session({ email, do: 'finish' });
    await look('charge-summary');
  });

  test(`${tag}: charging as a guest`, async ({ page, backend }) => {
    const { open, press, look } = createGuide(page, backend, tag);
    await open();
    await press(nameCountry('DE', tag), 'login:button-skip', 'rfids:tab-label', 'scanqr:button');
    await page.getByRole('textbox').fill('5057');
    await press('enterCode:button');
    await look('guest');
    await press('session:start.ad-hoc-charging');
    await page.getByRole('checkbox').first().click();
    await look('guest-terms-again');
    await press('accept-terms-of-use:continue');
    await page.getByRole('textbox').first().fill('Robin Vermeer');
    await look('guest-invoice');
    await press('profile:button.submit');
    await look('guest-receipt');
    await press('email-receipt:skip');
    await look('guest-card');
  });

  test(`${tag}: what links lead to`, async ({ page, backend }) => {
    const { open, press, look } = createGuide(page, backend, tag);
    await open('unverified');
    await openLink(page, 'public/profile/verify/email/1');
    await look('email-not-verified');
    await openLink(page, 'public/invite/HOTEL');
    await look('invitation');
    await openLink(page, 'help');
    await look('help');
    const [language = tag] = tag.split('-x-');
    // The first menu item of the seeds is pressed by its own text. A language without seeds falls
    // back to the English ones, as "de-x-foo" falls back to "de" by the line before.
    const [tips] = (content[language] ?? content.en).customMenuItems!;
    const operation = 'pages.webApp';
    // The repeat drops later tries as well, so the page can't recover before the picture is taken.
    backend.control.answers({ operation, answers: [{ drop: true }], repeat: true });
    await press('nav:map-tab-label', 'menu:title', tips!.text!);
    await look('operators-page-failed');
  });

  test(`${tag}: what the menu leads to`, async ({ page, backend }) => {
    // Triples the timeout, as this walk waits for a great many screens to settle.
    test.slow();
    const { open, press, look, visit } = createGuide(page, backend, tag);
    backend.control.changeState({ path: 'accounts.full.favorites', value: ['1', '2'] });
    backend.control.changeState({ path: 'accounts.full.dueTerms', value: ['3', '1.2'] });
    const plan = backend.control.state({ path: 'subscriptions.postpaid' });
    backend.control.changeState({ path: 'subscriptions.full', value: plan });
    await open('full');
    await look('new-terms');
    // The terms that are due come up before the menu can be reached, so they are ticked and
    // accepted first.
    await page.getByRole('checkbox').first().click();
    await press('terms-change:continue', 'menu:title');
    await look('menu');
    // Each visit spells out its whole way from the menu, because the one before has returned
    // there. A new visit can thus be added without regard to its neighbours.
    await visit('profile', 'full@demo.test');
    await visit('password', 'full@demo.test', 'profile:button.password');
    await visit('details', 'full@demo.test', 'profile:edit_title');
    await visit('invoice', 'full@demo.test', 'invoices:edit-button');
    await visit('payment-methods', 'menu:titles.payment_method_select');
    await visit('balance', 'wallet:title');
    await visit('top-up', 'wallet:title', 'top-up-package:top_up_button');
    await visit(
      'top-up-sheet',
      'wallet:title',
      'top-up-package:top_up_button',
      'top-up-package:choose_button',
    );
    await visit(
      'automatic-top-up',
      'wallet:title',
      'top-up-package:settings_button',
      'top-up-package:enable_auto_top_up_toggle_title',
    );
    await visit('voucher', 'menu:items.redeem');
    await visit('plan', 'Business');
    await visit('plans', 'Business', 'subscriptionPlans:view_plans_overview', 'City');
    await visit('fees', 'Business', 'subscriptionPlans:view_charging_fees');
    await visit('bills', 'Business', 'subscriptionPlans:view_billing_history');
    await visit('history', 'menu:items.history');
    await visit('summary', 'menu:items.history', 'session:summary.view');
    await visit('favourites', 'menu:items.favorites');
    await visit('cards', 'menu:items.rfidCards');
    await visit('card', 'menu:items.rfidCards', 'Key ring');
    await visit('card-number', 'menu:items.rfidCards', 'rfids:enter-id-tag-manually');
    await visit('new-card', 'menu:items.rfidCards', 'rfids:add-button');
    await visit('cars', 'menu:items.autocharge');
    await visit('settings', 'menu:items.settings');
    await visit('terms', 'menu:items.terms');
  });

  test(`${tag}: a card at a charger's reader`, async ({ page, backend }) => {
    const { open, press, look } = createGuide(page, backend, tag);
    await open('full');
    await press('menu:title', 'menu:items.rfidCards', 'rfids:add-button');
    await press('rfids:scan-qr-code-button', 'scanqr:button');
    await page.getByRole('textbox').fill('5001');
    await press('enterCode:button');
    await look('reader');
    // Nothing is pressed between the two pictures. The form comes up by itself, and look alone
    // would be content with the resting reader screen.
    await page.getByRole('textbox').waitFor();
    await look('card-setup');
  });
}
