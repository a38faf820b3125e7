import type { Account } from '../seeds/accounts';
import { Failure } from '../world/Failure';
import type { Handlers } from './Handlers';

const findTag = ({ tags }: Account, id: number | string) => {
  const tag = tags.find((candidate) => candidate.id === Number(id));
  if (!tag) throw new Failure(404, { message: 'There is no such card.' });
  return tag;
};

export const rfid: Handlers<'rfid'> = {
  getProfileRfids: ({ account }, wanted) => account.tags.filter(({ type }) => type === wanted),

  createProfileRfids: ({ account }, { name, payment_method }) => {
    const id = Math.max(0, ...account.tags.map((tag) => tag.id)) + 1;
    const tag = { id, name, type: 'rfid', status: 'active', payment_method };
    account.tags.push(tag);
    return tag;
  },

  updateProfileRfid: ({ account }, id, { name, status, vehicle_type, payment_method }) => {
    const tag = findTag(account, id);
    const changes = Object.entries({ name, status, vehicle_type, payment_method });
    return Object.assign(
      tag,
      Object.fromEntries(changes.filter(([, value]) => value !== undefined)),
    );
  },

  deleteProfileRfid: ({ account }, id) => {
    const tag = findTag(account, id);
    account.tags = account.tags.filter((candidate) => candidate !== tag);
  },

  createProfileRfidRegister: () => ({ timeout: 0 }),
  deleteProfileRfidRegister: () => undefined,
};
