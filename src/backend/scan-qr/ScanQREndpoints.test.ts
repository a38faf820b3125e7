/** @jest-environment node */
import { startStore } from '@/core/start/startStore';

import { ScanQREndpoints } from './ScanQREndpoints';

const { getPersonalChargePointExists } = ScanQREndpoints.endpoints;

test("the backend says whether a code is a driver's own charge point", async () => {
  const app = await startStore();
  await app.signIn('full');
  const { data } = await app.store.dispatch(getPersonalChargePointExists.initiate('5001'));

  expect(data).toEqual({ exists: false });
  expect(app.control.log().at(-1)).toMatchObject({
    operation: 'personal.getPersonalChargePointByEvseIdentifierExists',
    args: ['5001'],
  });
  await app.stop();
});
