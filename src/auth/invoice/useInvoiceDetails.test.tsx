/** @jest-environment node */
import { renderHook, waitFor } from '@testing-library/react-native';

import { startStoreForEach } from '@/core/start/startStore';

import { useInvoiceDetails } from './useInvoiceDetails';

const app = startStoreForEach();

// The first three rows miss something: no record, an empty one, or a filled one that the backend
// flags as incomplete. The last row shows that nothing counts as missing where details aren't
// required.
test.each([
  [{ detailsRequired: true, details: null, hasMissingContentFields: false }, true],
  [{ detailsRequired: true, details: {}, hasMissingContentFields: false }, true],
  [{ detailsRequired: true, details: { name: 'Robin' }, hasMissingContentFields: true }, true],
  [{ detailsRequired: true, details: { name: 'Robin' }, hasMissingContentFields: false }, false],
  [{ detailsRequired: false, details: null, hasMissingContentFields: true }, false],
])('invoice details %j: missing is %s', async (body, isMissing) => {
  app.control.answers({ operation: 'invoices.getInvoiceDetails', answers: [{ body }] });
  await app.signIn('full');
  const { result } = renderHook(useInvoiceDetails, { wrapper: app.Frame });
  // Nothing has been loaded yet, which must not count as missing.
  expect(result.current.hasMissingInvoiceDetails).toBe(false);
  // Without this wait the rows that expect false would pass before the answer is there.
  await waitFor(() => expect(result.current.invoiceData).toEqual(body));
  expect(result.current.hasMissingInvoiceDetails).toBe(isMissing);
});
