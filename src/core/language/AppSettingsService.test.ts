/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import type { GlobalSettingsSchema } from '@/platform/backend-client';
import { restart } from '@/platform/restart';

import { OperatorSetupEndpoints } from '../operator-setup/OperatorSetupEndpoints';
import { OperatorStorage } from '../operator-setup/OperatorStorage';
import { SettingsEndpoints } from '../settings/SettingsEndpoints';
import { startStoreForEach } from '../start/startStore';
import { UserStorage } from '../storage';
import { AppSettingsService } from './AppSettingsService';

const { getSettings } = SettingsEndpoints.endpoints;
const { operatorSetup } = OperatorSetupEndpoints.endpoints;

const app = startStoreForEach();

test.each([
  ['nb', 'nb-NO'],
  ['sv', 'sv-SE'],
  ['ar', 'ar'],
  ['zh', 'zh-TW'],
  ['ckb-IQ', 'ckb-IQ'],
  ['en-US', 'en-US'],
  ['en-x-demo', 'en-x-demo'],
  ['xx', 'xx'],
])('the locale "%s" is called "%s" here', (locale, tag) => {
  const record = { id: 1, language: { locale } };
  expect(AppSettingsService.mapLocale(record, locale, ['language', 'locale'])).toEqual({
    id: 1,
    language: { locale: tag },
  });
});

test.each([
  [
    'are those that are enabled and that the app offers',
    { defaultLanguage: 'nb', enabledLanguages: ['nb', 'sv-SE', 'en-x-zyv', 'en'] },
    { defaultLanguage: 'nb-NO', enabledLanguages: ['en', 'sv-SE'] },
  ],
  ['may be none', { enabledLanguages: [] }, { defaultLanguage: 'en', enabledLanguages: [] }],
])("the operator's languages %s", (_, translations, expected) => {
  const settings = { translations } as GlobalSettingsSchema;
  expect(AppSettingsService.toEnabledLanguageOptions(settings)).toEqual({ translations: expected });
});

test.each([
  ['a first start takes the default', null, 'nb-NO'],
  ['a language that is enabled stays', 'de-x-zyv', 'de-x-zyv'],
  ['one that is no longer enabled gives way', 'fr', 'nb-NO'],
])('settings: %s', async (_, stored, expected) => {
  if (stored) UserStorage.setUserLanguage(stored);
  app.control.changeState({ path: 'settings.global.translations.defaultLanguage', value: 'nb' });
  await app.store.dispatch(getSettings.initiate());
  expect(UserStorage.getUserLanguage()).toBe(expected);
  expect(app.store.getState().settings.defaultLanguage).toBe('nb-NO');
});

test('names that were asked for in the former language are asked for in the new one', async () => {
  const { store, control } = app;
  control.changeState({ path: 'settings.global.translations.defaultLanguage', value: 'de' });
  const settings = store.dispatch(getSettings.initiate('NL'));
  const setup = store.dispatch(operatorSetup.initiate());
  const read = () => [
    getSettings
      .select('NL')(store.getState())
      .data?.countryList?.find(({ key }) => key === 'NL')?.label,
    operatorSetup
      .select()(store.getState())
      .data?.countries?.find(({ code }) => code === 'DE')?.name,
  ];
  await waitFor(() => expect(read()).toEqual(['Niederlande', 'Deutschland']));
  settings.unsubscribe();
  setup.unsubscribe();
});

test('who goes back to choose another country keeps his language until he has chosen', async () => {
  UserStorage.setUserLanguage('fr');
  OperatorStorage.setOperatorCountry('NL');
  await app.store.dispatch(getSettings.initiate());
  expect(UserStorage.getUserLanguage()).toBe('fr');
  await app.store.dispatch(getSettings.initiate('NL'));
  expect(UserStorage.getUserLanguage()).toBe('en');
});

test('on a phone that reads from right to left, an English app turns its layout once', async () => {
  jest.spyOn(restart, 'isRightToLeft').mockReturnValue(true);
  const turned = jest.spyOn(restart, 'setRightToLeft');
  const restarted = jest.spyOn(restart, 'restart');
  for (let read = 0; read < 2; read++) {
    await app.store.dispatch(getSettings.initiate(undefined, { forceRefetch: true }));
  }
  expect(turned.mock.calls).toEqual([[false]]);
  expect(restarted).toHaveBeenCalledTimes(1);
});
