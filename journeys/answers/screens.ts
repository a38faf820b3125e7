/*
 * Lays down, as data, which states of backend and phone lead to which screen, and what is asked of
 * the backend there. A phone takes a row in parts: `start` uses account, stored and prepare, then
 * `walk` goes through the way. The tests multiply the rows: one for the looks of each, and one for
 * each read and write. Helpers that take `control` act only when the phone calls them, after it
 * has reset the backend. What follows the table sorts operations and rows by name, so names must
 * agree throughout.
 */
import { sessions } from '../../demo-backend/seeds/sessions';
import { tariffs } from '../../demo-backend/seeds/tariffs';
import type { Control } from '../../demo-backend/server/createControl';
import { operations } from '../../src/platform/backend-client/operations';
import type { Kind } from './kinds';

/**
 * Taken from the client's own object, so the type checker holds the rows below against the
 * operations that the app really has.
 */
type Groups = typeof operations;
/**
 * Joins a group with the operations of that same group only, as in 'topUps.getTopUp'. `Group` has
 * no bound of its own, hence the `& keyof Groups` before it may be used as an index; `& string`
 * leaves out keys that can't stand in a template. `OperationName` looks this up for each group and
 * adds three open groups, 'pages', 'places' and 'token': after their dot any text passes, so a
 * slip there is not found by the type checker.
 */
type NameIn<Group> = `${Group & string}.${keyof Groups[Group & keyof Groups] & string}`;
/** As the backend's log calls it. */
export type OperationName =
  | { [Group in keyof Groups]: NameIn<Group> }[keyof Groups]
  | `${'pages' | 'places' | 'token'}.${string}`;

/** The words beside fields, with what the driver types there. He may have got it by mail. */
export type Typing = Record<string, string | ((control: Control) => string)>;

/**
 * The promise has to be given back by the step that calls this. `take` awaits what a step returns:
 * if the promise were dropped, the step would count as done before the link is open, and a failure
 * would not count as a step that can't be taken.
 */
type OpenLink = (link: string) => Promise<void>;

/** The words on what he presses, what he types, or what happens at the backend or with a link meanwhile. */
export type Step = string | Typing | ((control: Control, openLink: OpenLink) => unknown);

/**
 * One visit, from an empty backend to the screen in question. `way` stops where the screen is
 * reached, and each entry of `writes` goes on from there, so the press that sends a write belongs
 * in `writes` and not in `way`. `quiet` only marks operations: to be tried at all they must stand
 * in `reads` or `writes` too.
 */
export interface Screen {
  /**
   * Must be unique, since it makes the titles of tests. It must also contain the key of the screen
   * in `ScreenName`: screens.test.ts joins all names and looks for each key in them, so 'Unpaid
   * SessionSummary' counts for SessionSummary. `everFailed`, `isUnreadable` and the choice of a
   * short nap for 'ReadRfIdTag' compare the whole name, so a new name has to be carried over to
   * them.
   */
  name: string;
  /** Whose login is stored; null for nobody's. */
  account?: string | null;
  /** What else an earlier visit has left on the phone. */
  stored?: Record<string, unknown>;
  /** What has happened at the backend before. */
  prepare?: (control: Control) => void;
  /** From the first screen. */
  way: Step[];
  /**
   * What is asked for on the way or on arrival, without a further press. Each entry makes a test
   * of its own in everyAnswer.ts; a screen that has neither reads nor writes is only looked at in
   * screens.test.ts. Taking an operation out of its last row makes the test of completeness there
   * fail.
   */
  reads?: OperationName[];
  /** What leads to each write from here. */
  writes?: { [Name in OperationName]?: Step[] };
  /** What may fail without a word. */
  quiet?: OperationName[];
}

/**
 * The null has to be written out. `start` puts 'full' in the place of an account that is missing
 * or undefined, but leaves null as it is.
 */
const signedOut = { account: null };
/**
 * The name of an account, not an address, and the same one that `start` takes when a row names
 * none. `charging` and the session commands in the rows act for it, so a row that uses them must
 * keep to the default account.
 */
const email = 'full';

/**
 * Can begin wherever 'Scan QR' is on the screen, also in the middle of a way: 'Next charger while
 * a start is under way' goes through it twice. What is pressed must match the whole text, but a
 * field is found by a part of its label in either case, and the last match is taken. So `ID` would
 * also match a later field whose label merely contains these two letters.
 */
const toCharger = (number: string): Step[] => [
  'Scan QR',
  'Enter ID Manually',
  { ID: number },
  'Enter',
];

/** In Germany they are asked for the most. */
const guest = { account: null, stored: { 'operator.country': 'DE' } };
/**
 * 'Charge Ad-hoc' has to stay the last step. 'Charger for guests' cuts it off with `slice(0, -1)`
 * and presses it as the write 'token.ad-hoc' instead.
 */
const toGuestSteps = ['Skip for now', ...toCharger('5057'), 'Charge Ad-hoc'];
/**
 * This list and the next two each go on from the one before, so a step that is added here is also
 * taken on the way to the receipt and the card. The pages are left by the same presses that the
 * rows try as writes: 'Invoice of a guest' stops here and tries name and 'Save Changes', which
 * `toGuestReceipt` then has in its way.
 */
const toGuestInvoice = [...toGuestSteps, 'I accept the Terms of Service', 'Continue'];
const toGuestReceipt = [...toGuestInvoice, { Name: 'Kim Vermeer' }, 'Save Changes'];
/**
 * Leaves the receipt by the other door: no address is typed, so 'profile.updateProfileEmail' isn't
 * called on the way to the card.
 */
const toGuestCard = [...toGuestReceipt, 'Skip and proceed without e-mail receipt'];

/**
 * The same scanner as in `toCharger`, but reached from the list of cards. The number decides where
 * it ends: with '5003' the row stands at ReadRfIdTag, where the reading can still be cancelled,
 * and with '5001' at CompleteRfIdTagSetup, where the card already waits for a name.
 */
const toReader = (number: string): Step[] => [
  'Menu',
  'RFID Cards',
  'Add RFID Tag',
  'Scan QR Code',
  'Enter ID Manually',
  { ID: number },
  'Enter',
];

/** The operator greets members with a page of its own. */
const signInAsMember: Step[] = [
  { 'E-mail': 'member@demo.test' },
  'Continue with email',
  { Password: 'Passw0rd!' },
  'Login',
];

/**
 * Brings a charge about by commands to the backend, without a press in the app. Starting comes
 * first: the later commands name no charger, only the account whose session they mean. It serves
 * as `prepare` by itself, and is called within a longer `prepare` where the charge has to go on to
 * a further state.
 */
const charging = (control: Control) => {
  control.session({ email, do: 'start', evseId: 58 });
  control.session({ email, do: 'plugIn' });
  control.session({ email, do: 'schedule' });
  control.session({ email, do: 'advance', minutes: 30 });
};

/**
 * The value is a function because the code doesn't exist before the app has asked for it: `fill`
 * calls it when the field is there. The latest mail counts, and messages without '@' in `to` are
 * passed over. If there is none, the read throws, which `take` catches and counts as a step that
 * can't be taken. No press follows in the rows that use it, so typing the code is itself what
 * sends it.
 */
const code = {
  'Confirmation code': (control: Control) =>
    control.mailbox().findLast(({ to }) => to.includes('@'))!.code!,
};

/** A bank that needs no proof from this card. */
const payingWithoutProof = (control: Control) =>
  control.changeState({ path: 'accounts.unconfirmed.paymentMethods.0.name', value: '**** 4242' });

/**
 * The time comes from the backend's clock, since `start` has moved that to the next day, at 17:05
 * UTC. That is at least 17 hours ahead of the computer's own clock, so a `reservedAt` from
 * `Date.now()` would lie far outside the 60 minutes. `clock({})` is called without an advance,
 * just to read `now`. The two ids must mean the same charger: 13 is the one with the number
 * '5003'.
 */
const reserving = (control: Control) =>
  control.changeState({
    path: 'accounts.full.reservation',
    value: {
      id: 100,
      evseId: '13',
      evseIdentifier: '5003',
      status: 'active',
      reservedAt: control.clock({}).now,
      periodMinutes: 60,
    },
  });

/**
 * Keeps the request for a start open, so that the screen in between can be looked at. The screen
 * test allows for it with `settle({ held: 1 })`. If a second request were held, no look would
 * count as still, and each settling would go on to its thirtieth look, or 90 seconds of moved
 * time.
 */
const holdStart = (control: Control) =>
  control.answers({ operation: 'sessions.createSessionStart', answers: [{ hold: 'start' }] });

/**
 * A path into the state takes a position and not an id, so the position is looked up in the seeds.
 * This relies on the backend keeping the tariffs in that order. If no tariff were 'optimised' it
 * would be -1, and the path in 'Plan that misses the night' would point at nothing.
 */
const NIGHT = tariffs.findIndex(({ priceType }) => priceType === 'optimised');

/**
 * Reaches only NL. The rows that use it store no 'operator.country'; one that stored another
 * country would not see the change.
 */
const takingBalanceOnly = (control: Control) => {
  const value = { strategy: 'minimum_balance', doNotAllowPaymentMethod: true };
  control.changeState({ path: 'countries.NL.payments', value });
};

/**
 * Used for the backend's only session and for the `sessionId` that a guest's phone remembers, so
 * both speak of the same charge. The table reads its `changes` and `id` while the module loads:
 * without a session 72 in the seeds, that throws, and no test that imports the table can be
 * registered.
 */
const CHARGE = sessions.find(({ id }) => id === 72)!;
/** His only one: how many are drawn when the last one is pressed differs. */
const havingCharged =
  (changes = CHARGE.changes) =>
  (control: Control) =>
    control.changeState({ path: 'sessions', value: [{ ...CHARGE, changes }] });

/**
 * These three fields take the place of the seed's own `changes`; they are not added to them. As
 * the amount due equals the total of 8.4, nothing has been paid yet. `havingCharged()` without an
 * argument keeps the seed's changes, which makes the plain summary.
 */
const owing = havingCharged({ paymentStatus: 'failed', totalAmount: 8.4, amountDue: 8.4 });

/**
 * Looks for the newest mail with a link when the step is taken, and passes over mails that have
 * only a code. A function can be taken at once, so `take` gives the app just one look, 3 seconds
 * of moved time, between the press before and this step. The mail must have come by then: if there
 * is none, the read throws and the step counts as one that can't be taken.
 */
const openMail: Step = (control, openLink) =>
  openLink(control.mailbox().findLast(({ link }) => link)!.link!);

/**
 * Like `payingWithoutProof` it changes nothing but the name of the first card, here on the account
 * 'full'. The row that uses it needs no scripted answer to arrive at the bank's question.
 */
const payingWithProof = (control: Control) =>
  control.changeState({ path: 'accounts.full.paymentMethods.0.name', value: '**** 3155' });

/**
 * Stands on both sides: as the id of the waiting payment at the backend, and as the
 * `transactionId` under 'payments.at_bank' on the phone. If they differed, the phone would ask
 * after a payment that the backend doesn't have.
 */
const BANK_PAYMENT = 'top-up-1';
/** He has gone to his bank about a package, and nobody has heard of him since. */
const waitingAtBank = (control: Control) =>
  control.changeState({
    path: 'wallets.full.waitingPayments',
    value: [{ id: BANK_PAYMENT, status: 'pending', totalAmount: 10, currencyId: 1, scaMeta: {} }],
  });

/**
 * Shared by the row where the link works and the one where it is refused, so that these two differ
 * only in `prepare` and in what is read. The rows for the code take the same three first steps and
 * stop before the mail is opened.
 */
const toLoginLink: Step[] = [
  { 'E-mail': 'link@demo.test' },
  'Continue with email',
  'Send login link to my email',
  openMail,
];

/**
 * Spread into three rows, with no country, with nobody signed in, and with a driver signed in.
 * Nine operations in three rows make 27 tests in everyAnswer.ts, so one more line here adds three.
 * The type has to be written out: without it the list would be one of plain strings, which `reads`
 * doesn't take.
 */
const startReads: OperationName[] = [
  'settings.getSettingOperator',
  'content.getTerms',
  'settings.getSettingLocalization',
  'settings.getSettingGlobal',
  'settings.getSettingLoginAndSignup',
  'settings.getSettingPayments',
  'content.getContent',
  'embeddedWebApps.getEmbeddedUrls',
  'upgrade.createUpgradeCheck',
];

/**
 * The order of the rows is only that of the tests, as each visit begins with a reset. Several rows
 * may lead to one screen when it differs by account, country or state. In a row that spreads
 * `signedOut` or `guest`, later properties win, and a `stored` of its own replaces the spread one
 * as a whole: after `...guest` it would have to name the country again.
 */
export const screens: Screen[] = [
  {
    name: 'SelectOperatorCountry',
    ...signedOut,
    stored: { 'operator.country': null },
    way: [],
    reads: startReads,
  },
  {
    name: 'Languages',
    ...signedOut,
    stored: { 'operator.country': null },
    way: ['English'],
  },
  {
    name: 'App that is too old',
    ...signedOut,
    // `repeat` matters here, because the app must find itself too old each time it asks. With a
    // single answer, a second check would get the backend's usual one, and the screen that is to
    // be looked at could go away again.
    prepare: (control) =>
      control.answers({
        operation: 'upgrade.createUpgradeCheck',
        answers: [{ status: 426, body: { storeLinks: { android: 'https://store.test' } } }],
        repeat: true,
      }),
    way: [],
  },
  {
    name: 'Login',
    ...signedOut,
    way: [],
    reads: startReads,
    writes: { 'token.third-party': ['Google'] },
  },
  {
    name: 'SignUp',
    ...signedOut,
    way: [{ 'E-mail': 'new@demo.test' }, 'Continue with email'],
    reads: ['profile.createProfileExists'],
    writes: { 'token.registration': [{ Password: 'Passw0rd!' }, 'Sign up'] },
  },
  {
    name: 'WelcomeBack',
    ...signedOut,
    stored: { 'operator.country': 'DE' },
    way: [{ 'E-mail': 'full@demo.test' }, 'Continue with email'],
    writes: {
      'token.password': [{ Password: 'Passw0rd!' }, 'Login'],
      'registration.createProfileForgottenPassword': ['Forgot password?'],
      'registration.createLoginLink': ['Send login link to my email'],
    },
  },
  {
    name: 'ResetPassword',
    ...signedOut,
    way: [
      { 'E-mail': 'full@demo.test' },
      'Continue with email',
      'Forgot password?',
      'OK',
      openMail,
    ],
    writes: {
      'registration.createPasswordReset': [
        { 'E-mail': 'full@demo.test', 'New password': 'N3w-word', 'Please repeat': 'N3w-word' },
        'Reset Password',
      ],
    },
  },
  {
    name: 'LoginLinkConfirmation',
    ...signedOut,
    stored: { 'operator.country': 'BG' },
    way: [{ 'E-mail': 'link@demo.test' }, 'Continue with email', 'Send login link to my email'],
    writes: { 'token.pin': [code] },
  },
  {
    name: 'LoginLinkConfirmation once the code has expired',
    ...signedOut,
    stored: { 'operator.country': 'BG' },
    prepare({ answers, clock }) {
      // Created now with a lifetime of 0 minutes, the code has run out at the very moment it is
      // made. The clock goes on by 3 seconds with each look, so by the time the app asks for it,
      // its end already lies in the past.
      const body = { email: 'link@demo.test', createdAt: clock({}).now, lifetimeInMinutes: 0 };
      // One answer, without `repeat`: it is used up by the last step of the way. 'Resend Login
      // Link', the write that this row tries, is a second request for the same operation and
      // doesn't get the expired code.
      answers({ operation: 'registration.createLoginLink', answers: [{ body }] });
    },
    way: [{ 'E-mail': 'link@demo.test' }, 'Continue with email', 'Send login link to my email'],
    writes: { 'registration.createLoginLink': ['Resend Login Link'] },
  },
  {
    name: 'PendingLoginLink',
    ...signedOut,
    stored: { 'operator.country': 'BG' },
    way: toLoginLink,
    reads: [
      'token.login-link',
      'profile.getProfile',
      'settings.getSettingUser',
      'payment.getProfilePaymentMethods',
      'sessions.getSessionActive',
      'content.getTerms',
      'settings.getSettingPayments',
    ],
  },
  {
    name: 'PendingLoginLink in vain',
    ...signedOut,
    stored: { 'operator.country': 'BG' },
    // The mail is sent as usual, and only turning its link into a login is refused. So the way is
    // the same as in the row before, up to and including the opened mail.
    prepare: (control) =>
      control.answers({ operation: 'token.login-link', answers: [{ status: 400 }] }),
    way: toLoginLink,
  },
  {
    name: 'SsoLogin',
    ...signedOut,
    stored: { 'operator.country': 'LT' },
    way: ['Close'],
    writes: { 'token.third-party': ['Login', 'Sign in'] },
  },
  {
    name: 'AdHocTerms',
    ...signedOut,
    // With this setting 'Skip for now' leads to the terms. In `toGuestSteps` the same press leads
    // on to a screen with 'Scan QR', so rows for guests that are not about the terms must leave it
    // alone.
    prepare: (control) =>
      control.changeState({
        path: 'settings.global.features.terms.isTOUEnabledForUnregisteredUsers',
        value: true,
      }),
    way: ['Skip for now'],
    reads: ['content.getTerms'],
  },
  {
    name: 'PublicCharging',
    way: [],
    reads: [
      ...startReads,
      'profile.getProfile',
      'settings.getSettingUser',
      'payment.getProfilePaymentMethods',
      'sessions.getSessionActive',
      'profile.updateProfile',
      'reservations.getActiveReservation',
      'reservations.getReservationRestriction',
      'locations.getFilters',
      'cache.getCurrencies',
      'locations.getPins',
      'locations.createLocations',
      'devices.createDeviceWithDeviceId',
    ],
  },
  {
    name: 'Search on the map',
    way: [{ Search: 'Beach' }],
    reads: ['places.autocomplete'],
    writes: { 'places.details': ['Town Beach, Strandweg, Veldhaven'] },
    quiet: ['places.autocomplete', 'places.details'],
  },
  { name: 'Filters', way: ['More Options:'], reads: ['locations.getFilters'] },
  {
    name: 'Location',
    way: ['Order, AC'],
    reads: ['profile.getProfileFavorite'],
    writes: { 'profile.createProfileFavoriteWithLocationId': ['Add to favorites'] },
  },
  {
    name: 'Favourite location',
    // '2' is the place that 'Order, AC' opens. As it is a favourite before the app starts, its
    // button reads 'Added to favorites', and a press takes it away. The row before has the same
    // way without this change, and there a press adds it.
    prepare: (control) => control.changeState({ path: 'accounts.full.favorites', value: ['2'] }),
    way: ['Order, AC'],
    writes: { 'profile.deleteProfileFavorite': ['Added to favorites'] },
  },
  {
    name: 'Menu',
    way: ['Menu'],
    reads: [
      'topUps.getTopUpStatus',
      'invoices.getInvoiceDetails',
      'subscriptions.getSettingSubscriptions',
      'subscriptions.getSubscriptionPlans',
      'bootstrap.getPriceFieldsFormatter',
      'settings.getSettingAutoCharge',
    ],
    quiet: ['subscriptions.getSettingSubscriptions', 'subscriptions.getSubscriptionPlans'],
  },
  {
    name: 'Menu of a guest',
    ...signedOut,
    stored: { terms_accepted: true },
    way: ['Skip for now', 'Menu'],
  },
  {
    name: 'Favorites',
    prepare: (control) =>
      control.changeState({ path: 'accounts.full.favorites', value: ['2', '54'] }),
    way: ['Menu', 'Favorites'],
    reads: ['profile.getProfileFavorite', 'locations.createLocations'],
  },
  {
    name: 'Favourite on the map',
    // The id has to belong to the place that the last step presses, as the list of favourites is
    // the way to it. Here '4' is 'Flower Market'.
    prepare: (control) => control.changeState({ path: 'accounts.full.favorites', value: ['4'] }),
    way: ['Menu', 'Favorites', 'Flower Market'],
    reads: ['locations.getPinById', 'locations.createPinImages'],
    quiet: ['locations.createPinImages'],
  },
  { name: 'ScanQR', way: ['Scan QR'] },
  { name: 'ScanQR by hand', way: ['Scan QR', 'Enter ID Manually'] },
  { name: 'Help', way: ['Help'], reads: ['content.getContent'] },
  { name: 'EmbeddedWebApp', way: ['Menu', 'Charging tips'], reads: ['pages.webApp'] },
  {
    name: 'EmbeddedWebApp after a sign-in',
    ...signedOut,
    way: signInAsMember,
    reads: ['embeddedWebApps.getEmbeddedUrlTrigger'],
  },
  {
    name: 'EmbeddedWebAppError',
    ...signedOut,
    // The same sign-in as in the row before; only the answer about the page is a failure. It is
    // given once, so asking again from the error screen would get the usual answer.
    prepare: (control) =>
      control.answers({
        operation: 'embeddedWebApps.getEmbeddedUrlTrigger',
        answers: [{ status: 500 }],
      }),
    way: signInAsMember,
  },
  {
    name: 'EmbeddedWebApp at a charger',
    account: 'member',
    way: ['Order, AC', 'ID: 5012'],
    reads: ['embeddedWebApps.getEmbeddedUrlTrigger'],
    quiet: ['embeddedWebApps.getEmbeddedUrlTrigger'],
  },
  {
    name: 'StartChargingSession',
    way: toCharger('5003'),
    reads: [
      'locations.getLocationWithEVSEIdentifierById',
      'reservations.getReservationQueueByEvseId',
      'subscriptions.getCanUseChargingAllowanceByEvseId',
      'reservations.getReservationRestriction',
      'sessions.optionsSessionStart',
      'sessions.getSessionActive',
      'cache.getCurrencies',
      'invoices.getInvoiceDetails',
    ],
    writes: {
      'sessions.createSessionStart': ['Start Charging'],
      'reservations.createReservation': ['Reserve for 15 Minutes'],
    },
  },
  {
    name: 'Queue of a busy charger',
    way: toCharger('5013'),
    reads: [
      'reservations.getReservationQueueByEvseId',
      'sessions.optionsSessionStart',
      'cache.getCurrencies',
      'invoices.getInvoiceDetails',
    ],
    writes: { 'reservations.createReservation': ['Reserve for 15 Minutes'] },
  },
  {
    name: 'Start under way',
    prepare: holdStart,
    way: [...toCharger('5003'), 'Start Charging'],
  },
  {
    name: 'Next charger while a start is under way',
    prepare: holdStart,
    way: [...toCharger('5003'), 'Start Charging', ...toCharger('5002')],
  },
  {
    name: 'Charger whose price can not be read',
    // The map asks for the currencies as well as the charger's page. A single failure could be
    // used up on the map, and the price would then be readable after all, so it has to be
    // repeated.
    prepare: (control) =>
      control.answers({
        operation: 'cache.getCurrencies',
        answers: [{ status: 500 }],
        repeat: true,
      }),
    way: toCharger('5042'),
  },
  {
    name: 'Charger where a payment method is to be chosen',
    // Both changes are needed. With the balance switched on, or with a card still marked as the
    // default, the app would have a method to start with, and there would be nothing to choose.
    prepare: (control) => {
      const isBalanceEnabled = 'settings.global.features.payments.isBalanceEnabled';
      control.changeState({ path: isBalanceEnabled, value: false });
      control.changeState({ path: 'accounts.full.paymentMethods.0.default', value: false });
    },
    way: toCharger('5003'),
  },
  {
    name: 'Plan that misses the night',
    prepare: (control) =>
      control.changeState({ path: `tariffs.${NIGHT}.defaultChargeByTime`, value: '09:00' }),
    way: toCharger('5048'),
  },
  {
    name: 'Plan that has been sent',
    prepare: holdStart,
    way: [...toCharger('5048'), 'Start Eco Charging'],
  },
  {
    name: 'StartChargingSession by night',
    way: toCharger('5048'),
    reads: ['tariffs.getChargePointByEvseIdOffPeakSettings'],
  },
  {
    name: 'More about a price',
    way: [...toCharger('5057'), 'Info'],
  },
  {
    name: 'Reservation in the place of another',
    prepare: reserving,
    way: ['Order, AC', 'ID: 5012'],
    writes: {
      'reservations.createReservation': [
        'Reserve for 15 Minutes',
        'Yes, cancel and reserve this Charge Point',
      ],
    },
  },
  {
    name: 'Place in a queue',
    // Somebody else has to be at the charger, or there would be no queue to stand in: 'prepaid'
    // takes 13, which is the charger '5003' that the way leads to. The driver himself holds no
    // place yet. That is why the steps to 'reservations.deleteReservation' first reserve and then
    // cancel.
    prepare: ({ session }) => {
      session({ email: 'prepaid', do: 'start', evseId: 13 });
      session({ email: 'prepaid', do: 'plugIn' });
    },
    way: toCharger('5003'),
    reads: ['reservations.getReservationQueueByEvseId'],
    writes: {
      'reservations.createReservation': ['Reserve for 15 Minutes'],
      'reservations.deleteReservation': ['Reserve for 15 Minutes', 'Cancel'],
    },
  },
  {
    name: 'Charger for guests',
    ...guest,
    way: toGuestSteps.slice(0, -1),
    writes: { 'token.ad-hoc': ['Charge Ad-hoc'] },
  },
  {
    name: 'AdHocChargingSteps',
    ...guest,
    way: toGuestSteps,
    reads: [
      'invoices.getInvoiceDetails',
      'profile.getProfile',
      'settings.getSettingUser',
      'payment.replaceProfilePaymentMethods',
    ],
  },
  {
    name: 'Invoice of a guest',
    ...guest,
    way: toGuestInvoice,
    writes: { 'invoices.createInvoiceDetails': [{ Name: 'Kim Vermeer' }, 'Save Changes'] },
  },
  {
    name: 'Receipt of a guest',
    ...guest,
    way: toGuestReceipt,
    writes: { 'profile.updateProfileEmail': [{ 'E-Mail': 'kim@demo.test' }, 'Continue'] },
  },
  {
    name: 'Card of a guest',
    ...guest,
    way: toGuestCard,
    reads: ['payment.getProfilePaymentMethods'],
    writes: {
      'payment.createProfilePaymentMethods': [{ 4242: '4242 4242 4242 4242' }, 'Add'],
    },
  },
  {
    name: 'PaymentSessionMethods',
    way: [...toCharger('5003'), 'Change'],
  },
  {
    name: 'PaymentSessionMethods without cards',
    prepare: takingBalanceOnly,
    way: [...toCharger('5003'), 'Change'],
  },
  {
    name: 'Start with an expired card',
    // Only the first method is marked as expired. The start is pressed within the way, so what is
    // looked at is how the app takes that press, and 'sessions.createSessionStart' isn't tried as
    // a write here.
    prepare: (control) =>
      control.changeState({ path: 'accounts.full.paymentMethods.0.hasExpired', value: true }),
    way: [...toCharger('5003'), 'Start Charging'],
  },
  {
    name: 'Charger for who has no card',
    account: 'nocard',
    way: ['Skip for now and complete later', ...toCharger('5003')],
    reads: ['payment.getProfilePaymentMethods'],
  },
  {
    name: 'Charger for who has to say whom to bill',
    account: 'noinvoice',
    way: toCharger('5003'),
    writes: {
      'invoices.createInvoiceDetails': [
        'Add Invoice Details',
        { Name: 'Kim Vermeer' },
        'Save Changes',
      ],
    },
  },
  {
    name: 'PricesPrognosis',
    way: [...toCharger('5046'), 'Price prognosis'],
    reads: ['tariffs.getTariffTouByEvseIdPricePeriods'],
  },
  {
    name: 'PricesPrognosis by day',
    way: [...toCharger('5051'), 'Price prognosis'],
    reads: ['tariffs.getTariffByTariffGroupPricePeriods'],
  },
  {
    name: 'Reserved charger',
    prepare: reserving,
    way: ['Reserving ...'],
    reads: ['reservations.getActiveReservation'],
    quiet: ['reservations.getActiveReservation'],
    writes: { 'reservations.deleteReservation': ['Cancel'] },
  },
  {
    name: 'ActiveSession',
    prepare: charging,
    way: [],
    reads: ['sessions.getSessionActive', 'locations.createLocations'],
    quiet: ['sessions.getSessionActive'],
    writes: {
      'sessions.createSessionEnd': ['End Charging Session'],
      'sessions.updateSession': ['Boost Charge'],
      'rfid.updateProfileRfid': [
        (control) => control.session({ email, do: 'detectVehicle', id: 12 }),
        'Cancel',
      ],
    },
  },
  {
    name: 'ActiveSession at its end',
    // The charge has to be under way before its charger can be said to be finishing, so the order
    // is fixed. 'Boost Charge' calls for another operation in this state:
    // 'sessions.createSessionStart' here, but 'sessions.updateSession' in the row before.
    prepare: (control) => {
      charging(control);
      control.session({ email, do: 'change', evseStatus: 'finishing' });
    },
    way: [],
    writes: { 'sessions.createSessionStart': ['Boost Charge'] },
  },
  {
    name: "Bank's question during a charge",
    // The bank asks about a charge that exists, hence `charging` first. The way is empty, so the
    // question must be there as soon as the app opens.
    prepare: (control) => {
      charging(control);
      control.session({ email, do: 'askBank' });
    },
    way: [],
  },
  {
    name: 'ChargingHistory',
    way: ['Menu', 'Charging History'],
    reads: ['sessions.getProfileSessionHistory', 'sessions.getProfileSessionStats'],
  },
  {
    name: 'SessionSummary',
    prepare: havingCharged(),
    way: ['Menu', 'Charging History', 'View'],
    reads: [
      'sessions.getSessionBySessionId',
      'sessions.getSessionBySessionIdReceiptsUrl',
      'locations.createLocations',
    ],
    quiet: ['sessions.getSessionBySessionIdReceiptsUrl', 'locations.createLocations'],
  },
  {
    name: 'Unpaid SessionSummary',
    prepare: owing,
    way: ['Menu', 'Charging History', 'View'],
    writes: { 'sessions.createSessionPay': ['Pay Now'] },
  },
  {
    name: 'Unpaid SessionSummary of who has a plan',
    prepare: (control) => {
      owing(control);
      const plan = { id: 91, type: 'subscription', name: 'City', default: false };
      // Goes to the fourth place, after the methods at 0 to 2. It is an addition only as long as
      // the account has exactly three: with a fourth in the seeds, this would overwrite it.
      // `default: false` leaves the choice of the account's default method as it was.
      control.changeState({ path: 'accounts.full.paymentMethods.3', value: plan });
    },
    way: ['Menu', 'Charging History', 'View'],
    reads: ['locations.createLocations'],
    writes: { 'sessions.createSessionPay': ['Pay Now'] },
  },
  {
    name: 'Unpaid SessionSummary of a guest',
    stored: {
      is_ad_hoc: true,
      terms_accepted: true,
      'guest.charge': { sessionId: CHARGE.id, isUnpaid: true },
    },
    prepare: owing,
    way: [],
    writes: { 'sessions.createSessionPay': ['Pay Now'] },
  },
  {
    name: 'SessionSummary that only the balance can pay',
    // The two calls change different parts of the state, the country's payments and the sessions,
    // so their order doesn't matter. Together they leave a debt of 8.4 for which no card may be
    // taken.
    prepare: (control) => {
      takingBalanceOnly(control);
      owing(control);
    },
    way: ['Menu', 'Charging History', 'View'],
  },
  {
    name: 'Another method for what is due',
    prepare: owing,
    way: ['Menu', 'Charging History', 'View', 'Change Payment Method'],
  },
  {
    name: 'PaymentSessionCards',
    prepare: charging,
    way: [
      (control) => control.session({ email, do: 'finish', stopReason: 'balance_exceeded' }),
      'Change Payment Method',
    ],
    reads: ['payment.getProfilePaymentMethods'],
  },
  {
    name: 'PaymentMethods',
    way: ['Menu', 'Pay via:'],
    reads: ['payment.getProfilePaymentMethods'],
    writes: {
      'payment.updateProfilePaymentMethod': ['mastercard **** 4444'],
      'payment.deleteProfilePaymentMethod': ['Delete: mastercard **** 4444', 'Yes, remove'],
    },
  },
  {
    name: 'PaymentMethods of a newcomer',
    account: 'nocard',
    way: [],
    reads: ['payment.getProfilePaymentMethods'],
  },
  {
    name: 'AddPaymentMethod',
    way: ['Menu', 'Pay via:', 'Add'],
    reads: ['payment.replaceProfilePaymentMethods', 'pages.cardProcessor'],
  },
  {
    name: 'Kit for cards',
    stored: { 'operator.country': 'DE' },
    way: ['Menu', 'Pay via:', 'Add'],
    writes: { 'payment.createProfilePaymentMethods': [{ 4242: '4242 4242 4242 4242' }, 'Add'] },
  },
  {
    name: 'MyBalance',
    way: ['Menu', 'My Balance'],
    reads: [
      'payment.getProfileBalanceHistory',
      'topUps.getTopUpStatus',
      'topUps.getTopUp',
      'vouchers.getProfileVouchers',
    ],
    quiet: ['vouchers.getProfileVouchers'],
    writes: { 'pages.receipt': ['Receipt'] },
  },
  {
    name: 'Reason of a payment',
    account: 'history',
    way: ['Menu', 'My Balance', 'Info'],
  },
  {
    name: 'TopUpBalance',
    way: ['Menu', 'My Balance', 'Top Up'],
    reads: ['topUps.getTopUpStatus', 'topUps.getTopUp', 'invoices.getInvoiceDetails'],
    writes: { 'topUps.createTopUpPurchase': ['Choose', 'Yes, buy package'] },
  },
  {
    name: 'TopUpBalance after a charge that the balance has ended',
    prepare: charging,
    way: [
      (control) => control.session({ email, do: 'finish', stopReason: 'balance_exceeded' }),
      'Top-up Balance',
    ],
    reads: ['sessions.getSessionBySessionId', 'locations.createLocations'],
    writes: { 'topUps.createTopUpPurchase': ['Choose', 'Yes, buy package'] },
  },
  {
    name: 'Top-up to confirm',
    way: ['Menu', 'My Balance', 'Top Up', 'Choose'],
    reads: ['topUps.getTopUp', 'payment.getProfilePaymentMethods'],
  },
  {
    name: 'Top-up after one that nobody knows of',
    // The package is bought at the backend, but the app hears 504 and can't tell. This is given
    // only once, so a second purchase would be answered in the usual way.
    prepare: (control) => {
      const operation = 'topUps.createTopUpPurchase';
      control.answers({ operation, answers: [{ carriedOut: true, status: 504 }] });
    },
    way: [
      ...['Menu', 'My Balance', 'Top Up', 'Choose'],
      ({ answers }) => {
        // Makes the look into the history fail as well, so that the app can't find out there
        // whether the purchase went through. It is a step in the middle of the way, and not part
        // of `prepare`, because 'My Balance' reads the same history when it opens and would use up
        // the single answer before the purchase.
        const operation = 'payment.getProfileBalanceHistory';
        answers({ operation, answers: [{ status: 500 }] });
      },
      ...['Yes, buy package', 'Top Up', 'Choose'],
    ],
  },
  {
    name: "Bank's question about a top-up",
    stored: { 'operator.country': 'DE' },
    prepare: payingWithProof,
    way: ['Menu', 'My Balance', 'Top Up', 'Choose', 'Yes, buy package'],
    reads: ['payment.getPaymentTransactionByPaymentTransactionId'],
    quiet: ['payment.updatePaymentTransactionCancelSca'],
    writes: { 'payment.updatePaymentTransactionCancelSca': ['Cancel'] },
  },
  {
    name: 'Top-up that waits at the bank',
    stored: {
      'operator.country': 'DE',
      'payments.at_bank': [
        {
          transactionId: BANK_PAYMENT,
          topUpId: 5,
          done: 'You have topped up 12.00 EUR',
          failed: 'Unable to Purchase Top-Up Package.',
          changes: [],
          since: 0,
        },
      ],
    },
    prepare: waitingAtBank,
    way: ['Menu', 'My Balance', 'Top Up'],
  },
  {
    name: 'AutoTopUp',
    prepare: (control) =>
      control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 50 }),
    way: ['Menu', 'My Balance', 'Settings', 'Enable Top Up'],
    reads: ['topUps.getTopUpStatus'],
    writes: { 'topUps.createTopUpAutoTopUp': ['20.00 EUR', 'Confirm'] },
  },
  {
    name: 'AutoTopUp to switch off',
    account: 'auto',
    way: ['Menu', 'My Balance', 'Settings'],
    writes: { 'topUps.deleteTopUpAutoTopUp': ['Enable Top Up'] },
  },
  {
    name: 'RedeemVoucher',
    way: ['Menu', 'Redeem Voucher'],
    writes: {
      'payment.createProfileRedeemVoucher': [{ 'Enter Voucher Code:': 'GIFT10' }, 'Redeem Voucher'],
    },
  },
  {
    name: 'Subscriptions',
    way: ['Menu', 'Subscription', 'Traveller'],
    reads: ['subscriptions.getSettingSubscriptions'],
    writes: {
      'subscriptions.createSubscriptionActivate': ['Activate Subscription', 'Confirm'],
    },
  },
  {
    name: 'Plan to confirm',
    way: ['Menu', 'Subscription', 'Traveller', 'Activate Subscription'],
    reads: [
      'subscriptions.getSubscriptionPlans',
      'subscriptions.getSettingSubscriptions',
      'payment.getProfilePaymentMethods',
    ],
  },
  {
    name: 'CurrentSubscription',
    account: 'postpaid',
    way: ['Menu', 'Business'],
    writes: { 'subscriptions.updateSubscriptionCancel': ['Cancel Subscription', 'Confirm'] },
  },
  {
    name: 'Plans for a subscriber',
    account: 'postpaid',
    way: ['Menu', 'Business', 'View plans overview', 'Traveller'],
    reads: ['subscriptions.getSubscriptionPlans'],
    writes: { 'subscriptions.createSubscriptionActivate': ['Switch Plan', 'Confirm'] },
  },
  {
    name: 'Unpaid fees of a subscriber',
    account: 'postpaid',
    // The path contains the name of the account, here 'postpaid', and must follow `account` when
    // that changes. Otherwise another account is altered and the row shows this one as it always
    // is. The same holds for the rows further down that change the state of 'failed', 'first' or
    // 'unverified'.
    prepare: (control) =>
      control.changeState({ path: 'subscriptions.postpaid.current.hasFailedPayment', value: true }),
    way: ['Menu', 'Business'],
    writes: { 'subscriptions.createSubscriptionPay': ['Pay Now'] },
  },
  {
    name: 'Unpaid subscription',
    account: 'unconfirmed',
    stored: { 'operator.country': 'DE' },
    prepare: payingWithoutProof,
    way: ['Menu', 'City'],
    writes: {
      'subscriptions.createSubscriptionPay': ['Authenticate'],
      'payment.updatePaymentTransactionCancelSca': ['Cancel'],
    },
  },
  {
    name: 'Unpaid subscription that can begin anew',
    account: 'failed',
    way: ['Menu', 'City'],
    writes: { 'subscriptions.createSubscriptionActivate': ['Pay Now', 'Confirm'] },
  },
  {
    name: 'Subscription that begins anew',
    account: 'failed',
    way: ['Menu', 'City', 'Pay Now'],
  },
  {
    name: 'Subscription that is being paid',
    account: 'failed',
    // Without a payment under way this account gets 'Pay Now' at the same place, as in the two
    // rows before. The pending one brings 'Cancel' there instead, which is the write to try.
    prepare: (control) =>
      control.changeState({
        path: 'subscriptions.failed.current.pendingTransaction',
        value: { id: 9, status: 'pending', totalAmount: 19.9, currencyId: 1 },
      }),
    way: ['Menu', 'City'],
    writes: { 'payment.updatePaymentTransactionCancelSca': ['Cancel'] },
  },
  {
    name: 'SelectPaymentForSubscription',
    account: 'suspended',
    way: ['Menu', 'City', 'Change Payment Method'],
  },
  {
    name: 'ChargingFees',
    account: 'postpaid',
    way: ['Menu', 'Business', 'View Charging fees'],
    reads: ['subscriptions.getSubscriptionSessionHistory'],
  },
  {
    name: 'SubscriptionsBillingHistory',
    account: 'prepaid',
    way: ['Menu', 'City', 'View Billing history'],
    reads: ['subscriptions.getSubscriptionBillingHistory'],
  },
  {
    name: 'ReConsentTerms',
    // One text that is still due makes the app ask for consent as soon as it opens, so the way is
    // empty. The consent is listed as quiet and as a write: it is tried, and may fail without a
    // word.
    prepare: (control) => control.changeState({ path: 'accounts.full.dueTerms', value: ['3'] }),
    way: [],
    reads: ['content.getTerms'],
    quiet: ['content.createTermConsent'],
    writes: { 'content.createTermConsent': ['I accept the Terms of Service', 'Continue'] },
  },
  {
    name: 'RfId',
    way: ['Menu', 'RFID Cards'],
    reads: ['rfid.getProfileRfids'],
  },
  {
    name: 'Removal of a card',
    way: ['Menu', 'RFID Cards', 'Remove: Key ring'],
    writes: { 'rfid.deleteProfileRfid': ['Remove RFID Tag'] },
  },
  {
    name: 'RfId of cars',
    way: ['Menu', 'Autocharge'],
    reads: ['rfid.getProfileRfids'],
  },
  {
    name: 'EditRfIdTag',
    way: ['Menu', 'RFID Cards', 'Key ring'],
    writes: { 'rfid.updateProfileRfid': [{ 'Tag Name': 'Hat' }, 'Save'] },
  },
  {
    name: 'RfIdManualCreate',
    way: ['Menu', 'RFID Cards', 'Enter RFID Tag Manually'],
    writes: {
      'rfid.createProfileRfids': [{ 'RFID Tag #': '04A2', 'Tag Name': 'Hat' }, 'Add RFID Tag'],
    },
  },
  { name: 'RfIdSetupInstructions', way: ['Menu', 'RFID Cards', 'Add RFID Tag'] },
  {
    name: 'ReadRfIdTag',
    way: toReader('5003'),
    reads: ['rfid.createProfileRfidRegister', 'rfid.getProfileRfids'],
    writes: { 'rfid.deleteProfileRfidRegister': ['Cancel'] },
    quiet: ['rfid.deleteProfileRfidRegister'],
  },
  {
    name: 'CompleteRfIdTagSetup',
    way: toReader('5001'),
    writes: {
      'rfid.updateProfileRfid': [{ 'Tag Name': 'Hat' }, 'Add RFID Tag'],
      'rfid.deleteProfileRfid': ['Cancel'],
    },
  },
  { name: 'ViewTermsOfService', way: ['Menu', 'Terms of Service'], reads: ['content.getTerms'] },
  {
    name: 'TermsOfService',
    way: ['Menu', 'Terms of Service', 'News and offers'],
    reads: ['pages.terms'],
  },
  {
    name: 'UserProfile',
    way: ['Menu', 'Robin Vermeer'],
    reads: ['invoices.getInvoiceDetails'],
    writes: {
      'registration.createLogout': ['Logout'],
      'profile.getExportCreate': ['Export All Private Data'],
      'pages.export': ['Export All Private Data'],
      'profile.deleteProfile': ['Remove account', 'Yes, delete my account'],
    },
  },
  {
    name: 'UserDetails',
    way: ['Menu', 'Robin Vermeer', 'Edit Profile'],
    writes: { 'profile.updateProfile': [{ 'First Name': 'Kim' }, 'Save Changes'] },
  },
  {
    name: 'UserInvoice',
    way: ['Menu', 'Robin Vermeer', 'Edit'],
    writes: { 'invoices.createInvoiceDetails': [{ Name: 'Kim Vermeer' }, 'Save Changes'] },
  },
  {
    name: 'ChangePassword',
    way: ['Menu', 'Robin Vermeer', 'Change Password'],
    writes: {
      'profile.updateProfile': [
        { 'Old password': 'Passw0rd!', 'New password': 'N3w-word', 'Please repeat': 'N3w-word' },
        'Change',
      ],
    },
  },
  {
    name: 'Settings',
    way: ['Menu', 'Settings'],
    writes: { 'profile.updateProfile': ['Send me news and offers'] },
  },
  {
    name: 'AddPartner',
    account: 'partner',
    way: [],
    reads: ['partners.getPartners'],
    writes: {
      'partners.replaceProfilePartners': [
        'Please, select your Employer',
        'Harbour Hotel',
        'Submit',
      ],
    },
  },
  {
    name: 'Details of a newcomer',
    account: 'first',
    // Nothing may be due, or the question for consent would come before the form for the details,
    // and the empty way would end on the wrong screen.
    prepare: (control) => control.changeState({ path: 'accounts.first.dueTerms', value: [] }),
    way: [],
    writes: { 'profile.updateProfile': [{ 'First Name': 'Kim' }, 'Save Changes'] },
  },
  {
    name: 'AcceptPartnerInvite',
    way: [(_, openLink) => openLink('https://charge.demo.test/public/invite/HOTEL')],
    reads: ['partners.createProfileAcceptInvite'],
  },
  {
    name: 'VerifyEmail',
    account: 'unverified',
    way: ['Menu', openMail],
    reads: ['pages.verifyEmail'],
  },
  {
    name: 'ProfileVerify',
    account: 'unverified',
    way: ['Profile verification is pending'],
    writes: {
      'profile.createProfileResendCode': ['Re-resend verification code'],
      'profile.createProfileVerify': [code],
    },
  },
  {
    name: 'ProfileVerify before a card',
    account: 'unverified',
    // The flag puts the verification before the cards: 'Pay via:' then offers to complete the
    // account. In the row before, the same account comes to the verification from its own line on
    // the first screen, without this change.
    prepare: (control) =>
      control.changeState({
        path: 'accounts.unverified.settings.flags.no_payment_if_email_not_verified',
        value: true,
      }),
    way: ['Menu', 'Pay via:', 'Complete account setup'],
  },
];

/**
 * Nobody can look up what became of a mail, a login, a file, or a car that was declined: the app may speak
 * of a failure.
 */
export const isUnreadable = ({ name }: Screen, operation: OperationName) =>
  /^(pages|token).(?!registration)|ForgottenPassword|createLogout|ExportCreate|ResendCode/.test(
    operation,
  ) ||
  (name === 'ActiveSession' && operation === 'rfid.updateProfileRfid');

/** Whether it matters that it isn't done twice. */
export const isOnce = (operation: OperationName) => ONCE.includes(operation);

/**
 * Operations that are compared by their whole name; any other counts as one where a second time
 * doesn't matter, so a new operation that takes money or gives something out once has to be added.
 * The list stands below `isOnce`, which reads it only when called. A call while this module is
 * still loading, above this line, would throw.
 */
const ONCE: OperationName[] = [
  'payment.createProfilePaymentMethods',
  'rfid.createProfileRfids',
  'payment.createProfileRedeemVoucher',
  'reservations.createReservation',
  'sessions.createSessionPay',
  'sessions.createSessionStart',
  'subscriptions.createSubscriptionActivate',
  'subscriptions.createSubscriptionPay',
  'topUps.createTopUpPurchase',
];

/** Rows that have failed before, and what went wrong: these are tried with every change. */
export const everFailed: [screen: string, OperationName, Kind[], reason: string][] = [
  ['SignUp', 'token.registration', ['lost'], 'failure'],
  ['WelcomeBack', 'registration.createLoginLink', ['null', 'record', 'text', 'lost'], 'untrue'],
  ['PublicCharging', 'embeddedWebApps.getEmbeddedUrls', ['null', 'record', 'text'], 'crash'],
  ['Location', 'profile.createProfileFavoriteWithLocationId', ['lost'], 'failure'],
  ['StartChargingSession', 'sessions.createSessionStart', ['lost'], 'failure'],
  ['StartChargingSession', 'reservations.createReservation', ['page', 'cut', 'null'], 'locked'],
  ['Reservation in the place of another', 'reservations.createReservation', ['error'], 'silence'],
  ['ActiveSession', 'sessions.createSessionEnd', ['null', 'lost'], 'failure'],
  ['ActiveSession', 'sessions.updateSession', ['null', 'lost'], 'failure'],
  ['ChargingHistory', 'sessions.getProfileSessionHistory', ['record'], 'crash'],
  ['Unpaid SessionSummary', 'sessions.createSessionPay', ['record'], 'failure'],
  ['Settings', 'profile.updateProfile', ['error', 'lost'], 'silence, failure'],
  ['PaymentMethods', 'payment.getProfilePaymentMethods', ['record'], 'crash'],
  ['PaymentMethods', 'payment.updateProfilePaymentMethod', ['lost'], 'failure'],
  ['PaymentMethods', 'payment.deleteProfilePaymentMethod', ['null', 'record', 'lost'], 'untrue'],
  ['ViewTermsOfService', 'content.getTerms', ['null'], 'crash'],
];
