import type { ChargingSessionSchema } from '@/platform/backend-client';

import type { DemoSession } from '../seeds/sessions';
import type { Demo } from '../server/Demo';
import { Failure } from '../world/Failure';
import { addTag } from '../world/addTag';
import { paymentToConfirm } from '../world/bank';
import { change, end, plugIn, start, tellChange } from './steps';

type Command = (demo: Demo, session: DemoSession, values: any) => void;

const MINUTE_MS = 60_000;

const earlier = (time: string | undefined, minutes: number) =>
  time && new Date(Date.parse(time) - minutes * MINUTE_MS).toISOString();

const inMinutes = ({ world }: Demo, minutes: number) =>
  new Date(world.clock.now().getTime() + minutes * MINUTE_MS).toISOString();

const setStatus =
  (status: DemoSession['status']): Command =>
  (demo, session) => {
    session.status = status;
    tellChange(demo, session);
  };

/** What a tester does to the last session of a driver. */
const commands: Record<string, Command> = {
  plugIn,
  /** As if it had begun so much earlier. */
  advance: (demo, session, { minutes = 10 }) => {
    session.startedAt = earlier(session.startedAt, minutes);
    tellChange(demo, session);
  },
  /** Any field of the record. */
  change: (demo, session, changes: Partial<ChargingSessionSchema>) =>
    change(demo, session, changes),

  finish: (demo, session, { stopReason = 'standard_stop' }) =>
    end(demo, session, 'finished', { stopReason }),
  fail: (demo, session) => end(demo, session, 'failed'),
  expire: (demo, session) => end(demo, session, 'expired'),
  lose: setStatus('unknown'),
  waitForLock: setStatus('waiting_for_lock'),

  reportError: ({ live }, { account }, { error_code = 'ConnectorLockFailure' }) =>
    live.tellUser(account, 'listenToSessionStatusErrorCode', { error_code }),
  detectVehicle({ world, live }, { account }) {
    const vehicle = { type: 'mac_address', vid: 'A4:CF:12:B0:66:1D' } as const;
    const { id } = addTag(world.data.accounts[account]!, vehicle);
    live.tellUser(account, 'listenToAutochargeAuthorizationDetected', { idTag: { id } });
  },
  askBank: (demo, session) =>
    change(demo, session, {
      scaPendingTransaction: paymentToConfirm(demo.world, session.id * 100, 10, 1),
    }),
  useAllowance: (demo, session) =>
    change(demo, session, {
      isUsingChargingAllowance: true,
      lastPeriod: {
        startedAt: session.startedAt ?? session.requestedAt,
        state: 'charging',
        durationInSeconds: 0,
        amount: 0,
        maxAllowanceWh: 20_000,
        freeEnergyWh: 4500,
      },
    }),
  /** Charges until now, waits for the night and ends in the morning. */
  schedule: (demo, session) =>
    change(demo, session, {
      isOptimized: true,
      smartCharging: { mode: 'optimised', target_charge: { min_kwh: 30 } },
      smartChargingSchedule: [
        { timestamp: inMinutes(demo, -10), type: 'charging' },
        { timestamp: inMinutes(demo, -1), type: 'waiting' },
        { timestamp: inMinutes(demo, 180), type: 'charging' },
        { timestamp: inMinutes(demo, 480), type: 'stop' },
      ],
    }),
};

export const driveSession = (demo: Demo, account: string, name: string, values: any) => {
  // With a card or the car's own number, a driver starts without the app.
  if (name === 'start') return void tellChange(demo, start(demo, account, values));
  if (!Object.hasOwn(commands, name)) {
    throw new Failure(400, { message: `Sessions know no "${name}".` });
  }
  const session = demo.world.data.sessions.find((candidate) => candidate.account === account);
  if (!session) throw new Failure(404, { message: `"${account}" has no session.` });
  commands[name]!(demo, session, values);
};
