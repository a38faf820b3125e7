/*
 * Describes 36 charging sessions: one that runs, for the account "busy", and 35 finished ones for
 * "full". Times are reckoned back from the moment the module loads, so the history keeps its age
 * however late the demo starts. `pastSession` fills in a normal, paid session, and each row of the
 * history gives only what differs. Ids fall from 78 to 43 as the sessions get older, and a new row
 * must keep that order.
 */
import type {
  ChargingSessionSchema,
  SessionStartSchema,
  SessionStatusEnum,
} from '@/platform/backend-client';

/** The simulator reckons the rest from the charger, its tariff and the time. */
export interface DemoSession {
  id: number;
  /** The key of the account. */
  account: string;
  /** The `id` of the EVSE. */
  evseId: string;
  status: SessionStatusEnum;
  requestedAt: string;
  /** The car was plugged in. */
  startedAt?: string;
  /** The charger has begun to let the cable go. */
  isUnlocking?: boolean;
  /**
   * Left out while the session runs, as in 78.
   */
  stoppedAt?: string;
  /** Without one the balance pays. */
  paymentMethodId?: number;
  smartCharging?: SessionStartSchema['smartCharging'];
  hasReceipt?: boolean;
  /** What the backend tells in the place of what the simulator reckons. */
  changes?: Partial<ChargingSessionSchema>;
}

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
/**
 * Takes an age, so a larger number is an earlier moment. Each call reads the clock anew:
 * `requestedAt` and `startedAt` of one session can differ by a millisecond.
 */
const ago = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString();

/**
 * Past sessions carry this id twice, in `paymentMethodId` and within `paymentDetails`.
 */
const CARD = 41;
/**
 * Spread into each past session, which shares the inner `paymentDetails` object unless its row
 * replaces it.
 */
const paid = {
  paymentStatus: 'paid',
  amountDue: 0,
  paymentDetails: { type: 'card', methodId: CARD },
};

/**
 * The stop is the start's age less the duration: session 72 began 6 days ago and ran 240 minutes,
 * so it ended 5 days and 20 hours ago. The duration must stay shorter than the age, or the stop
 * lies in the future. `changes` is spread last and wins over `paid`, key by key and not deeper:
 * session 76 overrides status and amount due but keeps the card, while 71 replaces
 * `paymentDetails` whole and so has no `methodId` there.
 */
const pastSession = (
  id: number,
  daysAgo: number,
  evseId: string,
  minutes: number,
  changes: DemoSession['changes'] = {},
): DemoSession => ({
  id,
  account: 'full',
  evseId,
  status: 'finished',
  requestedAt: ago(daysAgo * DAY_MS),
  startedAt: ago(daysAgo * DAY_MS),
  stoppedAt: ago(daysAgo * DAY_MS - minutes * MINUTE_MS),
  paymentMethodId: CARD,
  hasReceipt: true,
  changes: { stopReason: 'standard_stop', ...paid, ...changes },
});

/** The first 23 lie in the last 30 days. */
const history = [
  pastSession(77, 1, '11', 65, {
    paymentStatus: 'failed',
    totalAmount: 8.4,
    amountDue: 8.4,
    failureReason: 'Your bank refused the payment.',
  }),
  pastSession(76, 2, '43', 48, { paymentStatus: 'partially_paid', totalAmount: 20, amountDue: 5 }),
  pastSession(75, 3, '41', 120, {
    paymentStatus: 'failed',
    totalAmount: 14.6,
    amountDue: 14.6,
    failureReason: 'Your bank wants you to confirm the payment.',
    scaPendingTransaction: {
      id: 7500,
      status: 'pending',
      scaMeta: { stripeClientSecret: 'pi_session_75_secret', paymentMethodToken: 'pm_card_41' },
      totalAmount: 14.6,
      currencyId: 1,
    },
  }),
  pastSession(74, 4, '12', 35, { paymentStatus: 'pending' }),
  pastSession(73, 5, '42', 180, { stopReason: 'time_limit' }),
  pastSession(72, 6, '13', 240),
  pastSession(71, 7, '11', 90, { paymentDetails: { type: 'voucher' } }),
  pastSession(70, 8, '41', 75),
  pastSession(69, 9, '43', 30, { stopReason: 'authorization_amount_reached' }),
  pastSession(68, 10, '12', 25),
  pastSession(67, 12, '42', 110),
  pastSession(66, 13, '13', 300, { isPersonal: true }),
  pastSession(65, 14, '13', 280, { isPersonal: true }),
  pastSession(64, 15, '11', 60),
  pastSession(63, 17, '41', 95),
  pastSession(62, 18, '43', 40, { stopReason: 'energy_exceeded' }),
  pastSession(61, 19, '12', 20),
  pastSession(60, 21, '42', 130),
  pastSession(59, 22, '11', 45, { isExtending: true }),
  pastSession(58, 22, '11', 70, { isExtended: true }),
  pastSession(57, 25, '41', 85),
  pastSession(56, 27, '43', 35),
  pastSession(55, 29, '13', 200),

  pastSession(54, 33, '12', 30),
  pastSession(53, 36, '41', 100),
  pastSession(52, 40, '42', 150),
  pastSession(51, 45, '11', 55),
  pastSession(50, 51, '43', 45),
  pastSession(49, 58, '13', 260, { isPersonal: true }),
  pastSession(48, 64, '12', 25),
  pastSession(47, 73, '41', 90),
  pastSession(46, 85, '42', 140),
  pastSession(45, 96, '11', 65),
  pastSession(44, 120, '43', 50),
  pastSession(43, 151, '12', 30),
];

/** Newest first. */
export const sessions: DemoSession[] = [
  {
    id: 78,
    account: 'busy',
    evseId: '23',
    status: 'active',
    requestedAt: ago(25 * MINUTE_MS),
    startedAt: ago(25 * MINUTE_MS),
    paymentMethodId: 1800,
  },
  ...history,
];
