import type { TableListRow } from '@/design_system/components';
import type { UserInvoiceDetailsSchema } from '@/platform/backend-client';
import type { DescribedField, DescribedValues } from '@/shared/forms/DescribedControl';

type InvoiceDetails = Pick<UserInvoiceDetailsSchema, 'fields' | 'details'>;
type InvoiceField = NonNullable<InvoiceDetails['fields']>[string];

const CLIENT_TYPE = 'client_type';
const COUNTRIES = ['individual_country', 'country'];

const toText = (value: unknown) => (value ? String(value) : '');

const isNew = (details: InvoiceDetails['details']) => !Object.keys(details ?? {}).length;

/** Whether the operator still misses something. */
export const isIncomplete = ({ details, hasMissingContentFields }: UserInvoiceDetailsSchema) =>
  isNew(details) || !!hasMissingContentFields;

/** What is stored. Who has stored nothing begins with the defaults. */
export function getInvoiceValues({ fields, details }: InvoiceDetails): DescribedValues {
  return Object.fromEntries(
    Object.entries(fields ?? {}).map(([key, field]) => {
      // The other fields depend on the client type: it is never left open.
      const stored = details?.[key] ?? (key === CLIENT_TYPE ? field.default : undefined);
      return [key, toText(isNew(details) ? field.default : stored)];
    }),
  );
}

/** What the form begins with. Most drivers live in the country that they have chosen for the app. */
export function getStartValues(invoice: InvoiceDetails, country: string): DescribedValues {
  const values = getInvoiceValues(invoice);
  for (const key of COUNTRIES) {
    const { options = null } = invoice.fields?.[key] ?? {};
    const isOffered = !options || Object.hasOwn(options, country);
    if (values[key] === '' && isOffered) values[key] = country;
  }
  return values;
}

/** What the form asks of whoever has given these values. */
export const calculateInvoiceFields = (
  fields: InvoiceDetails['fields'],
  values: DescribedValues,
): DescribedField[] =>
  Object.entries(fields ?? {})
    .filter(([, field]) => isShown(field, values))
    .map(([name, { label, type, required, options }]) => ({
      name,
      label,
      isRequired: required?.[values[CLIENT_TYPE] ?? ''] === 'required',
      options:
        type === 'select'
          ? Object.entries(options ?? {}).map(([value, text]) => ({ value, label: text }))
          : undefined,
      searchable: COUNTRIES.includes(name),
      testID: name,
    }));

function isShown({ type, hidden, options, show }: InvoiceField, values: DescribedValues) {
  const choices = Object.keys(options ?? {}).length;
  // The only choice needs no question, and a list without any can't be answered.
  if (hidden || choices === 1 || (type === 'select' && !choices)) return false;
  return (show ?? []).every(({ field, value }) => !field || values[field] === toText(value));
}

/** What is stored, for reading. */
export function generateInvoiceDetailsTableData(invoice: InvoiceDetails): TableListRow[] {
  const values = getInvoiceValues(invoice);
  return calculateInvoiceFields(invoice.fields, values).map(({ name, label, options }) => ({
    header: label.replace(/^\*+|\*+$/g, ''),
    text: options?.find(({ value }) => value === values[name])?.label ?? values[name],
  }));
}
