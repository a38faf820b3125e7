/** @jest-environment node */
import { startStoreForEach } from '@/core/start/startStore';

import { ProfileEndpoints } from '../profile';
import { InvoiceEndpoints } from './InvoiceEndpoints';

const { getInvoiceDetails, updateInvoice } = InvoiceEndpoints.endpoints;

const app = startStoreForEach();

test('invoice details are saved, and read again also when they are refused', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('noinvoice');
  const { data } = await dispatch(getInvoiceDetails.initiate());
  expect(data).toMatchObject({ details: null, detailsRequired: true });

  // Saves the values with a fresh log and waits for the requests that follow. Accepted or refused,
  // the order has to be the same: read the current details, write, read again.
  const save = async (values: object) => {
    app.takeAsked();
    const { error } = await dispatch(
      updateInvoice.initiate({ changes: { client_type: 'company', ...values } }),
    );
    await app.settled();
    expect(app.takeAsked()).toEqual([
      'invoices.getInvoiceDetails',
      'invoices.createInvoiceDetails',
      'invoices.getInvoiceDetails',
    ]);
    return error;
  };
  // A company without further details is refused; the name, VAT number and address below are
  // enough.
  expect(await save({})).toMatchObject({ response: { status: 422 } });
  const values = { name: 'Works', vat_number: 'NL1', address: 'Quay 1' };
  expect(await save(values)).toBeUndefined();
  expect(getInvoiceDetails.select()(getState()).data?.details).toMatchObject(values);
});

// The name changes on the backend after the details were cached, so the cached copy is out of date
// when the update starts.
test('what another phone has saved since stays', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('full');
  await dispatch(getInvoiceDetails.initiate());
  app.control.changeState({ path: 'accounts.full.invoiceDetails.name', value: 'Kim' });
  // Proposed values only fill gaps: Robin gives way to the saved Kim and BG to NL, and the empty
  // email isn't stored. The address is a real change and is written.
  const proposed = { name: 'Robin', email: '', individual_country: 'BG' };
  await dispatch(updateInvoice.initiate({ changes: { address: 'Quay 1' }, proposed }));
  // A function, so that each expectation reads the store anew: first right after the update, then
  // once the later requests have settled.
  const details = () => getInvoiceDetails.select()(getState()).data?.details;
  expect(details()).toMatchObject({ name: 'Kim', address: 'Quay 1' });
  await app.settled();
  expect(details()).toEqual({
    client_type: 'individual',
    name: 'Kim',
    individual_country: 'NL',
    address: 'Quay 1',
  });
});

test('the form follows the language', async () => {
  const { dispatch, getState } = app.store;
  await dispatch(getInvoiceDetails.initiate());
  // The labels of the form come from the backend in the user's language, so the cached details
  // have to be read again after the switch, without being asked for here.
  await dispatch(ProfileEndpoints.endpoints.updateLanguage.initiate('de'));
  await app.settled();
  const { data } = getInvoiceDetails.select()(getState());
  expect(data?.fields?.client_type?.label).toBe('Art des Kunden');
});
