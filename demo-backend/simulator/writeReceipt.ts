/*
 * Turns a document name such as session-12 into the text lines of that session's receipt, with the
 * place from its charge point and the amounts from describeSession.
 */
import type { World } from '../world/createWorld';
import { findEvse } from '../world/evses';
import { describeSession } from './describeSession';

const NAME = /^session-(\d+)$/;

/** The lines of a session's receipt; nothing for another document's name. */
export const writeReceipt = (world: World, name: string) => {
  // A name that doesn't fit the pattern becomes NaN, which equals no id, so it ends as undefined
  // like an unknown number.
  const session = world.data.sessions.find(({ id }) => id === Number(NAME.exec(name)?.[1]));
  if (!session) return undefined;
  const { location } = findEvse(world, session.evseId);
  const { energy, startedAt, totalAmount, currency, taxName } = describeSession(world, session);
  // Energy is divided by a thousand for the kWh: 15300 becomes 15.30.
  return [
    `Charging session ${session.id}`,
    `${location.name}, ${location.description}`,
    new Date(startedAt ?? '').toLocaleString('en-GB', { dateStyle: 'long', timeStyle: 'short' }),
    `${(Number(energy) / 1000).toFixed(2)} kWh`,
    `${Number(totalAmount).toFixed(2)} ${currency?.code ?? ''}, ${taxName} included`,
  ];
};
