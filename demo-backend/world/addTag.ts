import type { RfidCardSchema } from '@/platform/backend-client';

import type { Account } from '../seeds/accounts';

export const addTag = ({ tags }: Account, fields: Partial<RfidCardSchema>): RfidCardSchema => {
  const id = Math.max(0, ...tags.map((tag) => tag.id)) + 1;
  const tag: RfidCardSchema = { id, type: 'rfid', status: 'active', ...fields };
  tags.push(tag);
  return tag;
};
