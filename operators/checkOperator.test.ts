/** @jest-environment node */
import { checkOperator } from './checkOperator';
import demo from './demo/operator.json';

/**
 * One edit to a copy of `acme`. `at` alone deletes a key, `as` goes before `value`, and the last
 * part of `at` may name a key that `acme` lacks, such as "hobby".
 */
interface Change {
  /** Such as "backend.host.private". */
  at: string;
  /** Without one the key goes. */
  value?: unknown;
  /** The key is written in this way instead. */
  as?: string;
}

/** An operator of whom everything is right. */
const acme = {
  name: 'Acme',
  bundleId: 'com.acme.charge',
  colour: '#0055AA',
  backend: {
    schema: 'https',
    host: { private: 'api.acme.test', public: 'charge.acme.test' },
    oauth: { id: 'acme', secret: { env: 'SECRET' } },
    internalAppVersion: '1.0.0',
    broadcast: { endpoint: 'https://live.acme.test', channel: 'acme' },
  },
  integration: { google: { placesApiKey: 'places' }, bugsnag: { codeBundleId: 'acme-1' } },
  theme: { themeConfig: { theme: 'DARK', light: { colorPrimary: 'navy' } } },
  native: { appleTeamId: 'ACMETEAM00', androidMapsKey: 'android', iosMapsKey: 'ios' },
};
/**
 * `acme` refers to `SECRET` alone, so a reference to `UNSET` finds nothing. Handing this over
 * keeps `process.env`, the default, out of the results.
 */
const environment = { SECRET: 'secret' };

/**
 * Works on a deep copy, so `acme` stays right for the next case. The blocks before the last part
 * of `at` have to exist in `acme`, or the walk fails on undefined.
 */
function change({ at, value, as }: Change) {
  const settings = structuredClone(acme);
  const keys = at.split('.');
  const last = keys.pop()!;
  // For "backend.host.private" this goes through `backend` to `host`, and `last` is "private". For
  // "name" no keys are left, and the block is the settings themselves.
  const block = keys.reduce<any>((part, key) => part[key], settings);
  const old = block[last];
  // The old key goes in any case, so a renamed one counts as missing, and `checkOperator` can
  // offer "private" for "pirvate".
  delete block[last];
  if (as) block[as] = old;
  else if (value !== undefined) block[last] = value;
  return settings;
}

/**
 * With `demo` and without a `purpose`, the demo operator's own values, local addresses and unset
 * variables without a default are all faults.
 */
const faultsOf = (settings: object) => checkOperator(settings, { demo, environment }).faults;

test('a right one is read as it stands, with what the environment holds', () => {
  const { operator, faults } = checkOperator(acme, { demo, environment });
  expect(faults).toEqual([]);
  expect(operator).toEqual({
    ...acme,
    backend: { ...acme.backend, oauth: { id: 'acme', secret: 'secret' } },
  });
});

const light = 'theme.themeConfig.light';
test.each<[Change, string]>([
  [{ at: 'colour', value: 'gren' }, `colour can't be "gren". It is the colour behind the icon`],
  [{ at: light, value: { colorPrimary: '#00A57' } }, `${light}.colorPrimary can't be "#00A57".`],
  [{ at: light, value: { gradientPrimary: ['#00A573'] } }, `${light}.gradientPrimary can't be`],
  [{ at: light, value: 'navy' }, `${light} has to be a block in { }.`],
  [{ at: 'theme.themeConfig.theme', value: 'light' }, 'Did you mean "LIGHT"?'],
  [
    { at: 'backend.host.private', as: 'pirvate' },
    'backend.host.pirvate is unknown. Did you mean "private"?',
  ],
  [
    { at: 'integration.bugsnag', as: 'bugsang' },
    'integration.bugsang is unknown. Did you mean "bugsnag"?',
  ],
  [{ at: 'theme.chargingAnimation', value: 'bus' }, 'It is one of "battery", "car".'],
  [{ at: 'chargingAnimation', value: 'car' }, 'is unknown. It belongs in "theme".'],
  [{ at: 'hobby', value: 'chess' }, 'hobby is unknown. Leave it out.'],
  [{ at: 'name' }, `name is missing. It is the name under the app's icon, such as "Acme Charge".`],
  [{ at: 'bundleId' }, 'bundleId is missing.'],
  [{ at: 'backend' }, 'backend is missing.'],
  [{ at: 'backend.oauth' }, 'backend.oauth is missing.'],
  [
    { at: 'backend.oauth.secret', value: { Env: 'SECRET' } },
    'secret.Env is unknown. Did you mean "env"?',
  ],
  [
    { at: 'backend.oauth.secret', value: { env: 'UNSET' } },
    'needs UNSET in the environment of the build.',
  ],
  [{ at: 'backend.internalAppVersion', value: 1 }, 'It needs "quotes".'],
  [{ at: 'backend.host.private', value: 'https://api.acme.test' }, 'without https://'],
  [{ at: 'backend.schema', value: 'http' }, 'needs https.'],
  [{ at: 'backend.broadcast.endpoint', value: 'http://localhost.acme.test' }, 'needs https.'],
  [{ at: 'backend.broadcast.endpoint', value: 'http://localhost:5000' }, 'leads phones nowhere.'],
  [{ at: 'backend.broadcast.channel', value: 'demo' }, "channel is the demo operator's."],
  [{ at: 'backend.oauth.id', value: 'acme ' }, 'It begins or ends with a blank.'],
  [{ at: 'native.appleTeamId', value: 'DEMOTEAM00' }, "native.appleTeamId is the demo operator's."],
  [{ at: 'native.iosMapsKey', value: { env: 'UNSET', default: 'demo-ios-key' } }, 'needs UNSET'],
  [{ at: 'native.iosMapsKey', value: '' }, `native.iosMapsKey can't be "".`],
  [
    { at: 'integration.google.clientId', value: '1-a.apps.googleusercontent.com' },
    'integration.google.iosUrlScheme is missing.',
  ],
])('%j', (mistake, expected) => {
  const faults = faultsOf(change(mistake));
  // A list of one also proves that a mistake brings no further faults: without `backend`, nothing
  // is said about the keys within it.
  expect(faults).toEqual([expect.stringContaining(expected)]);
});

test('a secret is never shown, whatever is wrong with it', () => {
  // "secret" isn't ten capitals or digits, so it fails as a team id. The message names the
  // variable, where a value from the file itself would be quoted.
  const settings = change({ at: 'native.appleTeamId', value: { env: 'SECRET' } });
  expect(faultsOf(settings)).toEqual([
    expect.stringContaining("native.appleTeamId can't be what SECRET holds."),
  ]);
});

test('a copy of the demo operator shows its looks in a browser, without secrets and keys', () => {
  const { native: _, ...copy } = change({ at: 'backend.host', value: demo.backend.host });
  // Leaving out `demo` lets the demo operator's hosts pass, and "browser" excuses the missing
  // `native`.
  const { operator, faults } = checkOperator(copy, { purpose: 'browser', environment: {} });
  expect(faults).toEqual([]);
  // `SECRET` isn't set here, so the example from the description, "a-long-secret", stands in.
  expect(operator.backend.oauth.secret).toBeTruthy();
});
