import { setTimeout as wait } from 'node:timers/promises';

import type { DemoSession } from '../seeds/sessions';
import type { Demo } from '../server/Demo';
import { Failure } from '../world/Failure';
import { changeEvse, findEvse } from '../world/evses';
import { endOldReservations } from '../world/reservations';
import { describeSession } from './describeSession';
import { readCards } from './readCards';
import { end, issueReceipt, plugIn, tellChange } from './steps';

const TICK_MS = 2000;
/** The time that a driver takes for the cable. */
const PLUG_IN_MS = 4000;

const charge = (demo: Demo, session: DemoSession) => {
  tellChange(demo, session);
  const { carBatteryPercent } = describeSession(demo.world, session);
  const { evse } = findEvse(demo.world, session.evseId);
  if (carBatteryPercent && carBatteryPercent !== evse.socPercent) {
    changeEvse(demo, evse.id, { socPercent: carBatteryPercent });
  }
};

/** Moves a session on by itself, as far as its time has come. */
const moveOn = (demo: Demo, session: DemoSession) => {
  const waited = demo.world.clock.now().getTime() - Date.parse(session.requestedAt);
  if (session.status === 'starting' && waited >= PLUG_IN_MS) plugIn(demo, session);
  else if (session.status === 'active') charge(demo, session);
  else if (session.status === 'stopping' && !session.isUnlocking) session.isUnlocking = true;
  else if (session.status === 'stopping') {
    end(demo, session, 'finished', { stopReason: 'standard_stop' });
  } else if (session.status === 'finished' && session.startedAt && !session.hasReceipt) {
    issueReceipt(demo, session);
  }
};

/** Lets sessions, reservations and card readers do what is due. */
export const letTimePass = (demo: Demo) => {
  for (const session of demo.world.data.sessions) {
    try {
      moveOn(demo, session);
    } catch (error) {
      // A tester may have taken its charger away.
      if (!(error instanceof Failure)) throw error;
    }
  }
  endOldReservations(demo);
  readCards(demo);
};

/** Gives what stops it. */
export const startSimulator = (demo: Demo) => {
  let isRunning = true;
  const run = async () => {
    // Nothing has to wait for it.
    await wait(TICK_MS, undefined, { ref: false });
    if (!isRunning) return;
    letTimePass(demo);
    void run();
  };
  void run();
  return () => {
    isRunning = false;
  };
};
