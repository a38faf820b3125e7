/*
 * Tells the app which invoice fields to show and whether it must ask for them, and stores what the
 * driver fills in. The fields come from the world's seeds, and both operations judge completeness
 * with missingFields, which goes by the client_type among the details.
 */
import type { InvoiceField } from '../seeds/invoiceFields';
import { inLanguage } from '../world/inLanguage';
import { refuseFaults } from '../world/refuseFaults';
import type { Handlers } from './Handlers';

/**
 * Turns a seed into the app's form field. A field required for company becomes required: {
 * company: 'required' }, and one meant only for company gets a show rule on client_type; an empty
 * show list sets no condition.
 */
const describe = (field: InvoiceField, language: string) => ({
  label: inLanguage(field.label, language),
  type: field.type,
  required: Object.fromEntries(field.requiredFor.map((client) => [client, 'required'])),
  hidden: false,
  show: field.onlyFor ? [{ field: 'client_type', value: field.onlyFor }] : [],
  options:
    field.options &&
    Object.fromEntries(
      Object.entries(field.options).map(([value, label]) => [value, inLanguage(label, language)]),
    ),
  default: field.default,
});

/** The fields that this client type has to fill in and hasn't. */
const missingFields = (fields: Record<string, InvoiceField>, details: Record<string, unknown>) =>
  Object.keys(fields).filter(
    (key) => fields[key]!.requiredFor.includes(String(details.client_type)) && !details[key],
  );

export const invoices: Handlers<'invoices'> = {
  getInvoiceDetails: ({ world, login, account, language, country = '' }) => {
    const { invoiceFields, countries } = world.data;
    // Who isn't signed in asks before he becomes one.
    const isGuest = !login || !!account.profile.isAdHoc;
    // May be undefined. Then hasMissingContentFields is false, and it is left to detailsRequired
    // to make the app ask.
    const details = account.invoiceDetails;
    return {
      fields: Object.fromEntries(
        Object.entries(invoiceFields).map(([key, field]) => [key, describe(field, language)]),
      ),
      details,
      detailsRequired:
        account.needsInvoiceDetails || (isGuest && !!countries[country]?.isGuestInvoiceRequired),
      hasMissingContentFields: !!details && missingFields(invoiceFields, details).length > 0,
    };
  },

  createInvoiceDetails: ({ world, account }, details) => {
    const { invoiceFields } = world.data;
    // An unknown or absent client_type matches no requiredFor entry, so nothing counts as missing
    // then.
    const missing = missingFields(invoiceFields, details);
    // Gives one message per missing field, under the field's own key, and an empty object when the
    // details are complete.
    refuseFaults(
      'Some details are missing.',
      Object.fromEntries(missing.map((key) => [key, ['The field is required.']])),
    );
    // Replaces the earlier details as a whole. Keys that aren't invoice fields and empty values
    // are dropped, and the rest is kept as text.
    account.invoiceDetails = Object.fromEntries(
      Object.keys(invoiceFields)
        .filter((key) => details[key])
        .map((key) => [key, String(details[key])]),
    );
  },
};
