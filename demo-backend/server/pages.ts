/*
 * Lists the operator's documents and web pages, each with a name, a route and a function that
 * makes the content. Some only read the world, while others change it by being opened: the visit
 * itself verifies an e-mail, registers a card or settles a payment. The card form leads to one of
 * these by adding digits to its own address.
 */
import { registerCard } from '../operations/cardSetUps';
import { drawWebApp } from '../operations/embeddedWebApps';
import type { Caller } from '../operations/Handlers';
import { markVerified } from '../operations/markVerified';
import { settleFee } from '../operations/subscriptions';
import { sign } from '../operations/verificationCodes';
import { settleTopUp } from '../operations/waitingPayments';
import { redeemCode } from '../world/codes';
import { writeReceipt } from '../simulator/writeReceipt';
import { Failure } from '../world/Failure';
import { inLanguage } from '../world/inLanguage';
import { createPdf } from './createPdf';
import { page } from './page';

interface Page {
  /** For log and scripts, as with operations. */
  name: string;
  /**
   * An Express route. Its parameters reach `handle` as `parts`, together with the address's
   * `query`.
   */
  path: string;
  handle: (caller: Caller, parts: Record<string, string>) => string | Buffer;
}

/**
 * Only the first digit and the last four go into the next address: 4242 4242 4242 4242 leads to
 * `/registered/44242`. The backslash in the script is doubled because the template string takes
 * one away.
 */
const cardForm = `<style>
  h1 { margin: 0 0 16px; font-size: 20px }
  input, button {
    display: block; box-sizing: border-box; width: 100%; height: 48px; margin: 4px 0 16px;
    padding: 0 12px; border: 1px solid #9ab; border-radius: 8px; font: inherit;
  }
  button { border: 0; background: #1b4f8f; color: white }
</style>
<h1>Register your card</h1>
<form>
  <label>Card number <input name="number" inputmode="numeric" value="4242 4242 4242 4242"></label>
  <button>Register</button>
</form>
<p>The bank refuses cards that end in 0002, and wants proof for those that end in 3155.</p>
<p><a href="tel:+31205550100">Call us</a> if you need help.</p>
<script>
  document.forms[0].onsubmit = (event) => {
    event.preventDefault();
    const digits = event.target.number.value.replace(/\\D/g, '');
    location.href += '/registered/' + digits[0] + digits.slice(-4);
  };
</script>`;

/** What the app reads without an operation. */
export const pages: Page[] = [
  {
    name: 'pages.terms',
    path: '/documents/terms/:version/:language',
    handle: ({ world }, { version, language = 'en' }) => {
      const term = world.data.terms.find((candidate) => candidate.version === version);
      // The version has to match exactly. The language merely chooses the texts and, through
      // `page`, the direction of reading.
      if (!term) throw new Failure(404, { message: 'There is no such document.' });
      const title = inLanguage(term.title, language);
      const text = inLanguage(term.document, language);
      return page(title, `<h1>${title}</h1>\n<p>${text}</p>`, language);
    },
  },
  {
    name: 'pages.receipt',
    path: '/documents/receipts/:name.pdf',
    // The name arrives without `.pdf`. If there is no receipt to write for it, the document still
    // comes, with the bare name as its middle line.
    handle: ({ world }, { name = '' }) =>
      createPdf([
        'Demo Charge',
        ...(writeReceipt(world, name) ?? [`Receipt ${name}`]),
        'Thank you!',
      ]),
  },
  {
    name: 'pages.export',
    path: '/documents/exports/:code/profile.yaml',
    // JSON is YAML too.
    handle: ({ world }, { code }) => {
      // The code stands in for a login: it alone decides whose profile is given.
      const account = redeemCode(world, { purpose: 'export', word: code });
      return JSON.stringify(world.data.accounts[account]!.profile, null, 2);
    },
  },
  {
    name: 'pages.verifyEmail',
    path: '/public/profile/verify/email/:code',
    handle: ({ world, live }, { code = '', query }) => {
      // The whole query must be the code's signature. Checked first, so that a changed link never
      // gets as far as redeeming the code.
      if (query !== sign(code)) throw new Failure(403, { message: 'This link was changed.' });
      // The code is redeemed before `markVerified` starts, so one that fails marks nothing.
      markVerified(world, live, redeemCode(world, { purpose: 'email', word: code }), 'email');
      return page('Thank you', '<p>Your e-mail is verified.</p>');
    },
  },
  {
    name: 'pages.cardProcessor',
    path: '/card-processor/:cardSetUp',
    // The set-up isn't looked up yet; it stays in the address, from which the next page reads it.
    handle: () => page('Your card', cardForm),
  },
  {
    name: 'pages.cardRegistered',
    path: '/card-processor/:cardSetUp/registered/:number',
    // `number` is the five digits that the form put together, not a full card number.
    handle: (caller, { cardSetUp, number }) => {
      registerCard(caller, cardSetUp, number);
      return page('Thank you', '<p>Your card is registered.</p>');
    },
  },
  {
    name: 'pages.bank',
    path: '/bank/:payment/:answer',
    // The address doesn't tell a top-up from a fee, so both functions get the same payment and
    // answer.
    handle: (caller, { payment = '', answer = '' }) => {
      settleTopUp(caller, payment, answer);
      settleFee(caller, payment, answer);
      return page('Thank you', '<p>Your bank knows.</p>');
    },
  },
  {
    name: 'pages.webApp',
    path: '/web-apps/:name',
    handle: ({ world }, { name = '' }) => {
      const { embeddedWebApps } = world.data;
      // A plain lookup would also find inherited names such as `toString`; these have to be a 404.
      if (!Object.hasOwn(embeddedWebApps, name)) {
        throw new Failure(404, { message: 'There is no such page.' });
      }
      return drawWebApp(embeddedWebApps[name]!);
    },
  },
  {
    name: 'pages.webAppEnd',
    path: '/web-apps/:name/:way',
    // One page for all ways out. The way itself stays in the address, which the script in `page`
    // tells the surrounding frame.
    handle: () => page('Goodbye', '<p>Goodbye!</p>'),
  },
];
