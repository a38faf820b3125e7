/** @jest-environment node */
import { endOfLogin } from '@/core/authentication/ofLogin';
import { startStoreForEach } from '@/core/start/startStore';
import { IdTagTypeEnum, loginIsOver } from '@/platform/backend-client';

import { InvoiceEndpoints } from './invoice/InvoiceEndpoints';
import { readBeneath } from './mergeEdit';
import { ProfileEndpoints } from './profile';
import { RfIdEndpoints } from './rfid/RfIdEndpoints';

const { getProfile, updateProfile } = ProfileEndpoints.endpoints;
const { getInvoiceDetails, updateInvoice } = InvoiceEndpoints.endpoints;
const { getRfIdTags, updateRfIdTag } = RfIdEndpoints.endpoints;

const type = IdTagTypeEnum.Rfid;
const card = { id: 1, type, payload: { name: 'Hat' }, shown: ['name', 'status'] } as const;

const app = startStoreForEach();

const edits: Record<string, { show: () => any; save: () => any; path: string; saved: object }> = {
  'profile.getProfile': {
    show: () => getProfile.initiate(),
    save: () => updateProfile.initiate({ changes: { city: 'Ham' } }),
    path: 'profile',
    saved: { city: 'Ham', lastName: 'Vermeer' },
  },
  'invoices.getInvoiceDetails': {
    show: () => getInvoiceDetails.initiate(),
    save: () => updateInvoice.initiate({ changes: { address: 'Quay 1' } }),
    path: 'invoiceDetails',
    saved: { address: 'Quay 1', name: 'Robin Vermeer' },
  },
  'rfid.getProfileRfids': {
    show: () => getRfIdTags.initiate(type),
    save: () => updateRfIdTag.initiate(card),
    path: 'tags.0',
    saved: { name: 'Hat', status: 'active' },
  },
};

test.each(Object.entries(edits))('%s fails: the save goes on', async (operation, edit) => {
  await app.signIn('full');
  await app.store.dispatch(edit.show());
  app.control.answers({ operation, answers: [{ status: 503 }] });
  expect((await app.store.dispatch(edit.save())).error).toBeUndefined();
  const path = `accounts.full.${edit.path}`;
  expect(app.control.state({ path })).toMatchObject(edit.saved);
});

describe('a read that hangs', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());
  const hanging = new Promise<string>(() => {});

  test('gives way to what was last heard', async () => {
    const stored = readBeneath(hanging, 'heard');
    await jest.advanceTimersByTimeAsync(5000);
    expect(await stored).toBe('heard');
  });

  test("never lets a save reach the next driver's account", async () => {
    const stored = expect(readBeneath(hanging, 'heard')).rejects.toMatchObject(loginIsOver());
    endOfLogin();
    await jest.advanceTimersByTimeAsync(5000);
    await stored;
  });
});
