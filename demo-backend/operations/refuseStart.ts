/*
 * Decides whether a driver may start charging, and refuses by throwing a Failure whose status
 * tells the app what is wrong. refuseStart checks the driver first, then the charge point, its
 * tariff and finally the payment, so with several obstacles the earliest one is reported. Nothing
 * is changed on the way.
 */
import { Failure } from '../world/Failure';
import { findEvse, isFree } from '../world/evses';
import { findTariff } from '../world/findTariff';
import { settingsOf } from '../world/settingsOf';
import type { Caller } from './Handlers';
import { userSettingsOf } from './userSettingsOf';

/**
 * Lists the ends rather than the stages, so a status not named here counts as going on.
 */
export const isGoingOn = ({ status }: { status: string }) =>
  !['finished', 'failed', 'expired'].includes(status);

const checkDriver = (caller: Caller) => {
  const { world, account, accountKey } = caller;
  const { email_verified_at, phone_verified_at } = account.profile;
  const { flags } = userSettingsOf(caller);
  if (
    (flags?.no_service_if_email_not_verified && !email_verified_at) ||
    (flags?.no_service_if_phone_not_verified && !phone_verified_at)
  ) {
    throw new Failure(425, { message: 'Please verify your account first.' });
  }
  // One session at a time per account, at whatever charge point it runs.
  if (world.data.sessions.some((one) => one.account === accountKey && isGoingOn(one))) {
    throw new Failure(409, { message: 'You are charging already.' });
  }
};

/** Cards top the balance up there, and pay for nothing else. */
export const paysByBalanceOnly = ({ world, country }: Caller) => {
  // Both settings are needed: a minimum balance alone still lets cards pay for charging.
  const { strategy, doNotAllowPaymentMethod } = settingsOf(world, country).payments;
  return strategy === 'minimum_balance' && !!doNotAllowPaymentMethod;
};

/** Somebody else than the driver pays by these. */
export const WITHOUT_CARD: unknown[] = ['corporate', 'subscription'];

const checkPayment = (caller: Caller, methodId?: number) => {
  const { world, account, country } = caller;
  const onlyBalancePays = paysByBalanceOnly(caller);
  // The id may arrive as text; without one this is NaN and finds no method.
  const method = account.paymentMethods.find(({ id }) => id === Number(methodId));
  // Where only the balance pays, a chosen card is passed over and the balance checked below.
  // Corporate and subscription methods are still accepted there, unless expired.
  if (methodId && (!onlyBalancePays || WITHOUT_CARD.includes(method?.type))) {
    if (!method || method.hasExpired) {
      throw new Failure(407, { message: 'This payment method can not be used.' });
    }
    return;
  }
  // From here on no method settles the matter. This strategy lets the driver start even so.
  if (settingsOf(world, country).payments.strategy === 'no_requirement') return;
  // Looks at the first balance alone. A missing one counts as 0, and 0 isn't enough.
  if (Number(account.profile.balances?.[0]?.amount ?? 0) > 0) return;
  // A driver who has a method, or can't pay by one, is told to top up; otherwise he is asked to
  // add a method.
  if (onlyBalancePays || account.paymentMethods.length) {
    throw new Failure(403, { message: 'Your balance is empty. Please top it up to charge.' });
  }
  throw new Failure(418, { message: 'Please add a payment method.' });
};

/** Why this driver can't charge there now; nothing when he can. */
export const refuseStart = (caller: Caller, evseId: number | string, methodId?: number) => {
  const { world, account } = caller;
  const { evse } = findEvse(world, evseId);
  const tariff = findTariff(world, evse.tariffId);

  checkDriver(caller);
  // The first test matters: without it, a charge point and a driver that both lack a reservation
  // would match as undefined.
  const isHeldForHim = !!evse.reservationId && evse.reservationId === account.reservation?.id;
  // A reserved charge point may not count as free, yet the driver who reserved it has to get in.
  if (!isFree(evse) && !isHeldForHim) {
    throw new Failure(406, { message: 'This charge point is in use.' });
  }
  if (tariff?.priceType === 'charging not allowed') {
    throw new Failure(408, { message: 'Only members may charge here.' });
  }
  // Without a tariff, or with a free one, a driver needs neither balance nor payment method.
  if (tariff && tariff.priceType !== 'free') checkPayment(caller, methodId);
};
