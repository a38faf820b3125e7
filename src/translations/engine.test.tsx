import { act, render, screen } from '@testing-library/react-native';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';

import { changeLanguage, getTextDirection, translateKey } from '.';
import { catalogues } from './catalogues';

beforeEach(() => changeLanguage('en'));

describe('languages', () => {
  /** Each text of these catalogues is its language's tag. */
  const give = (tag: string, ...keys: string[]) =>
    Object.defineProperty(catalogues, tag, {
      value: { message: Object.fromEntries(keys.map((key) => [key, tag])) },
    });
  give('ar', 'ok', 'retry');
  give('ar-IQ', 'ok');
  give('de', 'ok', 'retry');
  give('fr', 'ok', 'retry');
  give('he', 'ok', 'retry');
  give('he-x-ruvant', 'ok');
  give('nb-NO', 'ok', 'retry');
  give('nb-NO-x-zyv', 'ok');
  give('sv-SE', 'ok', 'retry');
  give('sv-x-zyv', 'ok');

  test.each([
    ['en', ['OK', 'Retry', 'ltr']],
    ['nb-NO', ['nb-NO', 'nb-NO', 'ltr']],
    ['nb-NO-x-zyv', ['nb-NO-x-zyv', 'nb-NO', 'ltr']],
    ['de-x-unknown', ['de', 'de', 'ltr']],
    ['sv-x-zyv', ['sv-x-zyv', 'Retry', 'ltr']],
    ['ar-IQ', ['ar-IQ', 'ar', 'rtl']],
    ['fr-NC', ['fr', 'fr', 'ltr']],
    ['zh', ['OK', 'Retry', 'ltr']],
    ['he-x-ruvant', ['he-x-ruvant', 'he', 'rtl']],
    // A direction taken from the English texts would make the app restart again and again.
    ['ckb-IQ', ['OK', 'Retry', 'rtl']],
  ])('%s takes what it lacks from its relatives, then from English', async (tag, expected) => {
    await changeLanguage(tag);
    expect([translateKey('message:ok'), translateKey('message:retry'), getTextDirection()]).toEqual(
      expected,
    );
    expect(translateKey('message:loading')).toBe('Loading');
  });

  test('a change draws the screen anew', async () => {
    const Welcome = () => <Text>{useTranslation().t('rfids:vehicle_type:company')}</Text>;
    render(<Welcome />);
    screen.getByText('Company car');
    await act(() => changeLanguage('en-x-mivra'));
    screen.getByText('Invoice');
  });
});

test.each([
  ['common:generic-error:title', {}, 'Error'],
  ['common:generic-error.title', {}, 'Error'],
  ['user:names', { firstName: 'Ada' }, 'Ada {{lastName}}'],
  ['user:names', { firstName: 'Ada', lastName: undefined }, 'Ada '],
  [
    'user:names',
    { firstName: '<b>&', lastName: "$& $t(menu:welcome) {{firstName}}'" },
    "<b>& $& $t(menu:welcome) {{firstName}}'",
  ],
  ['reservation:start-button', { minutes: 15 }, 'Reserve for 15 Minutes'],
  // Values and places that this version doesn't know.
  ['profile:label.faxNumber', {}, 'Fax number'],
  ['subscriptionPlans:statuses.on_hold', {}, 'On hold'],
  ['common:generic-error', {}, 'Generic error'],
])('%s with %j', (key, values, text) => {
  expect(translateKey(key, values)).toBe(text);
});

describe('with languages as files of their own', () => {
  const words = (welcome: string) => ({ menu: { welcome } });
  const bundled = {
    en: jest.fn(() => words('Welcome!')),
    de: jest.fn(() => words('Willkommen!')),
    lt: jest.fn(() => words('Sveiki!')),
  };
  const separate = {
    es: async () => {
      // All others are there by then.
      await new Promise(setImmediate);
      return { default: words('¡Bienvenido!') };
    },
    fr: async () => ({ default: words('Bienvenue !') }),
    it: async () => {
      throw new Error('offline');
    },
  };

  const start = async (stored: string | null) => {
    jest.resetModules();
    jest.doMock('../../.cache/catalogues', () => ({ bundled, separate }));
    const engine = jest.requireActual<typeof import('.')>('.');
    await engine.startLanguage(stored);
    return engine;
  };

  test.each([
    [null, 'Welcome!'],
    ['', 'Welcome!'],
    ['de-x-zyv', 'Willkommen!'],
    ['fr', 'Bienvenue !'],
    ['it', 'Welcome!'],
  ])('a start with the stored language %p', async (stored, text) => {
    const engine = await start(stored);
    expect(engine.translateKey('menu:welcome')).toBe(text);
    expect(bundled.lt).not.toHaveBeenCalled();
  });

  test('the language chosen last holds, whatever becomes of earlier ones', async () => {
    const engine = await start(null);
    await Promise.allSettled(['es', 'it', 'fr'].map((tag) => engine.changeLanguage(tag)));
    expect(engine.translateKey('menu:welcome')).toBe('Bienvenue !');
  });
});
