/*
 * Adds a card to the account's own list, where the given fields win over the default id, type and
 * status.
 */
import type { RfidCardSchema } from '@/platform/backend-client';

import type { Account } from '../seeds/accounts';
import { nextId } from './nextId';

export const addTag = ({ tags }: Account, fields: Partial<RfidCardSchema>): RfidCardSchema => {
  const tag: RfidCardSchema = { id: nextId(tags), type: 'rfid', status: 'active', ...fields };
  tags.push(tag);
  return tag;
};
