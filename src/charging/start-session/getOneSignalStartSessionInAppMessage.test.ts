import { getOneSignalStartSessionInAppMessage } from './getOneSignalStartSessionInAppMessage';

const forDc = { triggers: { startSessionDC: true, startSessionAC: false } };
const message = { triggerKey: 'start-session', triggerValue: 'dc' };

test.each([
  ['dc', forDc, true, message],
  ['dc', forDc, false, undefined],
  ['ac', forDc, true, undefined],
  [null, forDc, true, undefined],
  ['dc', {}, true, undefined],
  ['dc', undefined, true, undefined],
])('at a charger with %s and %j, wanted: %s', (currentType, settings, isWanted, expected) => {
  expect(getOneSignalStartSessionInAppMessage({ currentType }, settings, isWanted)).toEqual(
    expected,
  );
});
