/*
 * Keeps the charging cards of an account and the request to read a new one at a charger.
 * Everything happens on the caller's own account, in `tags` and `cardReading`, so the id of
 * another driver's card gives the same 404 as an unknown one.
 */
import type { Account } from '../seeds/accounts';
import { Failure } from '../world/Failure';
import { addTag } from '../world/addTag';
import { findEvseByIdentifier } from '../world/evses';
import { refuseFaults } from '../world/refuseFaults';
import type { Handlers } from './Handlers';

const findTag = ({ tags }: Account, id: number | string) => {
  // The id may arrive as text, while tags hold numbers: '7' finds 7.
  const tag = tags.find((candidate) => candidate.id === Number(id));
  if (!tag) throw new Failure(404, { message: 'There is no such card.' });
  return tag;
};

export const rfid: Handlers<'rfid'> = {
  getProfileRfids: ({ account }, wanted) => account.tags.filter(({ type }) => type === wanted),

  createProfileRfids: ({ account }, { token, name, payment_method }) => {
    // A card number has at least four hexadecimal digits in either case: '04A2' passes, '04a' and
    // '04G2' don't.
    refuseFaults('The card was not added.', {
      token: /^[0-9a-f]{4,}$/i.test(token) ? [] : ['This is no card number.'],
      name: name ? [] : ['The field is required.'],
    });
    return addTag(account, { name, payment_method });
  },

  updateProfileRfid: ({ account }, id, { name, status, vehicle_type, payment_method }) => {
    const tag = findTag(account, id);
    const changes = Object.entries({ name, status, vehicle_type, payment_method });
    // Fields that weren't sent are dropped first, or Object.assign would overwrite them with
    // undefined. A null that was sent is kept and does overwrite.
    return Object.assign(
      tag,
      Object.fromEntries(changes.filter(([, value]) => value !== undefined)),
    );
  },

  deleteProfileRfid: ({ account }, id) => {
    const tag = findTag(account, id);
    account.tags = account.tags.filter((candidate) => candidate !== tag);
  },

  /** The charger then reads the card by itself; one that is out of order can't. */
  createProfileRfidRegister: ({ world, account }, { evse_identifier }) => {
    // An unknown identifier falls through to the same answer as a charger out of order: zero, and
    // no reading starts.
    const { evse } = findEvseByIdentifier(world, evse_identifier) ?? {};
    if (!evse || evse.isTemporarilyUnavailable || evse.isLongTermUnavailable) return { timeout: 0 };
    account.cardReading = {
      charger: evse_identifier,
      startedAt: world.clock.now().toISOString(),
    };
    return { timeout: 60 };
  },

  deleteProfileRfidRegister: ({ account }) => {
    account.cardReading = undefined;
  },
};
