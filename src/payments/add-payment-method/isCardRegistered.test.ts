/*
 * Pins down when an address means a registered card: by how it begins, how the page got there and
 * whether waitForSuccessUrl is set.
 */
import { isCardRegistered } from './isCardRegistered';

const successUrl = 'https://cards.test/done';

// The fourth column is waitForSuccessUrl, the last the result: reached by 'click', the same
// address counts with true and not with false.
test.each([
  ['there', `${successUrl}?id=1`, undefined, false, true],
  ['there', successUrl, undefined, true, true],
  ['on the way by a link', successUrl, 'click', true, true],
  ['on the way by a link', successUrl, 'click', false, false],
  ['on the way by a form', successUrl, 'formsubmit', true, false],
  ['elsewhere', `https://elsewhere.test/?next=${successUrl}`, undefined, true, false],
])('the page is %s (%s, %s), early word counts: %s', (_, address, type, early, expected) => {
  expect(isCardRegistered({ successUrl, waitForSuccessUrl: early }, address, type)).toBe(expected);
});

test.each([undefined, null, ''])('no page is a success when the address of one is %p', (none) => {
  expect(isCardRegistered({ successUrl: none }, 'https://cards.test')).toBe(false);
});
