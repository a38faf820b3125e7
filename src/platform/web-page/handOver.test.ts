/** @jest-environment node */
import '../browser-device';

import { handOver } from './handOver';

test.each([
  ['https://bank.test/pay', null],
  ['HTTP://bank.test', null],
  ['about:srcdoc', null],
  ['tel:+31201234567', 'tel:+31201234567'],
  ['bank://pay/7', 'bank://pay/7'],
  ['intent://pay/7?a=1#Intent;package=test.bank;scheme=bank;end', 'bank://pay/7?a=1'],
  ['intent:#Intent;package=test.bank;end', 'intent:#Intent;package=test.bank;end'],
])('of %s the system gets %s', (address, expected) => {
  const before = window.device.calls().length;
  expect(handOver(address)).toBe(!!expected);
  const opened = window.device.calls().slice(before);
  expect(opened.map(({ args }) => args[0])).toEqual(expected ? [expected] : []);
});
