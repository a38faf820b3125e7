import type { Demo } from '../server/Demo';
import { addTag } from '../world/addTag';

/** The time that a driver takes to find his card. */
const READING_MS = 4000;
/** The card shown here belongs to somebody already. */
const CHARGER_OF_KNOWN_CARDS = '5002';
const CHARGER_WITHOUT_CARDS = '5003';

export const readCards = ({ world, live }: Demo) => {
  for (const [key, account] of Object.entries(world.data.accounts)) {
    const { cardReading } = account;
    const waited = world.clock.now().getTime() - Date.parse(cardReading?.startedAt ?? '');
    if (!cardReading || cardReading.charger === CHARGER_WITHOUT_CARDS) continue;
    if (waited < READING_MS) continue;
    account.cardReading = undefined;
    const isNew = cardReading.charger !== CHARGER_OF_KNOWN_CARDS;
    live.tellUser(key, 'listenToRegisteredRfId', isNew ? { rfidCard: addTag(account, {}) } : {});
  }
};
