/** @jest-environment node */
import { linkingConfiguration } from './linkingConfiguration';

const HOST = 'https://charge.demo.test/';

/** The names of the routes, from the outer one to the screen, and what the screen gets. */
function follow(...question: Parameters<typeof linkingConfiguration.getAction>) {
  const action: any = linkingConfiguration.getAction(...question);
  if (!action) return 'nothing';
  const { name, params } = action.payload;
  const way = [name];
  let inner = params;
  while (inner?.screen) {
    way.push(inner.initial ? inner.screen : `over the first, ${inner.screen}`);
    inner = inner.params;
  }
  const given = JSON.stringify(inner ?? {});
  return `${way.slice(1).join(' > ')} ${given}`;
}

test.each([
  ['public/cs/5001', 'HomeTabs > ScanQR {"qrCode":"5001"}'],
  ['public/pc/A%2FB', 'HomeTabs > ScanQR {"qrCode":"A/B"}'],
  ['public/v/GIFT10', 'RedeemVoucher {"voucher":"GIFT10"}'],
  ['page/redeem_voucher/GIFT10', 'RedeemVoucher {"voucher":"GIFT10"}'],
  ['page/redeem_voucher', 'RedeemVoucher {}'],
  ['page/user_profile', 'UserStack > UserProfile {}'],
  ['page/payment_methods', 'PaymentsStack > PaymentMethods {}'],
  ['page/top_up_packages', 'MyBalanceStack > over the first, TopUpBalance {}'],
  [
    'page/top_up_packages/5/77',
    'MyBalanceStack > over the first, TopUpBalance {"packageId":"5","paymentId":"77"}',
  ],
  ['page/balance_history', 'MyBalanceStack > MyBalance {}'],
  ['page/charging_history', 'ChargingHistoryStack > ChargingHistory {}'],
  ['en/page/settings/more', 'Settings {}'],
  ['page/terms', 'ViewTermsOfServiceStack > ViewTermsOfService {}'],
  ['page/terms/1.2', 'ViewTermsOfServiceStack > ViewTermsOfService {"termId":"1.2"}'],
  ['page/termsX', 'nothing'],
  [
    'page/charging_session_summary/991',
    'ChargingHistoryStack > over the first, SessionSummary {"sessionId":"991"}',
  ],
  ['public/invite/AB-12', 'AcceptPartnerInvite {"code":"AB-12"}'],
  ['public/invite/AB_12', 'nothing'],
  ['page/login-link/K7', 'UserStack > over the first, PendingLoginLink {"loginCode":"K7"}'],
  ['public/password/reset/0a1b', 'nothing'],
  ['myBalance/autoTopUp', 'MyBalanceStack > over the first, AutoTopUp {}'],
  ['favorites', 'Favorites {}'],
  ['help', 'HomeTabs > Help {}'],
  ['elsewhere', 'nothing'],
])('%s leads a guest to %s', (path, expected) => {
  expect(follow(HOST + path, 'main')).toBe(expected);
  expect(follow(`charge.demo.test://${path}?scaTransactionId=9&screen=Help#x`, 'main')).toBe(
    expected,
  );
  expect(follow(`https://elsewhere.test/${path}`, 'main')).toBe('nothing');
  expect(follow(`${HOST}${path}%`, 'main')).toBe('nothing');
});

test.each([
  ['page/login-link/K7', 'PendingLoginLink {"loginCode":"K7"}'],
  ['public/password/reset/0a1bXyz', 'ResetPassword {"resetCode":"0a1b"}'],
  ['', 'nothing'],
  ['public/cs/5001', 'nothing'],
  ['public/profile/verify/email/1?signature=a', 'nothing'],
])('%s leads from the sign-in to %s', (path, expected) => {
  expect(follow(HOST + path, 'authentication')).toBe(expected);
});

test.each(['page/login-link/K7', 'user/loginLink/K7'])('%s signs no driver in', (path) => {
  expect(follow(HOST + path, 'main', true)).toBe('nothing');
});

test('a signed link stays as it came', () => {
  const path = 'public/profile/verify/email/1?signature=a%2Fb%3d&x=%zz';
  const expected = `VerifyEmail ${JSON.stringify({ emailLink: HOST + path })}`;
  expect(follow(HOST + path, 'main', true)).toBe(expected);
  expect(follow(`charge.demo.test://${path}`, 'main')).toBe(expected);
});
