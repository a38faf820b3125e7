/*
 * Feeds one set of field descriptions through the three invoice helpers and compares the results
 * with what a form and a table should show. Stored details first become text values, and those
 * values then decide which fields are asked and which of them are required. The table is built
 * from the same two steps, so a field left out of the form is missing there as well.
 */
import type { UserInvoiceDetailsSchema } from '@/platform/backend-client';

import {
  calculateInvoiceFields,
  generateInvoiceDetailsTableData,
  getInvoiceValues,
} from './invoiceFields';

type Details = UserInvoiceDetailsSchema['details'];

/**
 * Ties `vat` to the text value of `client_type`, so it appears for a company only.
 */
const forCompanies = [{ field: 'client_type', value: 'company' }];
/**
 * `secret` is hidden, `currency` has a single option and `empty` is a select without options, so
 * none of the three may turn up in an expected list, whatever is stored.
 */
const fields: UserInvoiceDetailsSchema['fields'] = {
  client_type: {
    label: 'Client',
    type: 'select',
    required: { individual: 'required', company: 'required' },
    options: { individual: 'Individual', company: 'Company' },
    default: 'individual',
  },
  name: { label: 'Name', type: 'input', required: { individual: 'optional', company: 'required' } },
  vat: { label: 'VAT', type: 'input', required: { company: 'required' }, show: forCompanies },
  branches: { label: 'Branches', type: 'number', show: [{ value: 'always' }], default: 1 },
  secret: { label: 'Secret', type: 'input', hidden: true, default: 'x' },
  currency: { label: 'Currency', type: 'select', options: { eur: 'Euro' }, default: 'eur' },
  empty: { label: 'Empty', type: 'select', required: { individual: 'required' } },
};

/**
 * Follows the form's own order, values before fields, and marks a required field with a star:
 * `name*` for a company, plain `name` for an individual.
 */
const ask = (details: Details) =>
  calculateInvoiceFields(fields, getInvoiceValues({ fields, details }))
    .map(({ name, isRequired }) => `${name}${isRequired ? '*' : ''}`)
    .join(' ');

test.each<[string, Details, string]>([
  ['who has stored nothing, by the defaults', null, 'client_type* name branches'],
  ['who has an empty record', {}, 'client_type* name branches'],
  ['a company', { client_type: 'company' }, 'client_type* name* vat* branches'],
  ['who has no client type yet', { name: 'Robin' }, 'client_type* name branches'],
])('the form asks %s', (_, details, asked) => {
  expect(ask(details)).toBe(asked);
});

test('defaults fill nothing in once details are stored', () => {
  expect(getInvoiceValues({ fields, details: null })).toMatchObject({
    branches: '1',
    currency: 'eur',
  });
  // A single stored key turns the defaults off, except for `client_type`.
  expect(getInvoiceValues({ fields, details: { name: 'Robin' } })).toMatchObject({
    client_type: 'individual',
    branches: '',
    currency: '',
  });
});

test('the table shows what the form would, in words', () => {
  const details = { client_type: 'company', name: 'Works', currency: 'eur', branches: 2 };
  // The star in the label must be gone from the table's header.
  const starred = { ...fields, name: { ...fields!.name!, label: 'Name*' } };
  expect(generateInvoiceDetailsTableData({ fields: starred, details })).toEqual([
    { header: 'Client', text: 'Company' },
    { header: 'Name', text: 'Works' },
    { header: 'VAT', text: '' },
    { header: 'Branches', text: '2' },
  ]);
  // No option is called `club`, so the stored value itself is shown.
  const [client] = generateInvoiceDetailsTableData({ fields, details: { client_type: 'club' } });
  expect(client).toEqual({ header: 'Client', text: 'club' });
});
