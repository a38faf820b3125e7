import type { Coded, OpaqueRecord } from './common';

type InvoiceValue = string | number | boolean;

type InvoiceField = {
  label: string;
  type: Coded<'select' | 'input'>;
  /** By client type: the field is required where the entry is "required". */
  required?: Record<string, Coded<'required'>> | null;
  hidden?: boolean | null;
  /** The field shows while every named field has its value. */
  show?: { field?: string | null; value?: InvoiceValue | null }[] | null;
  /** Labels by value. */
  options?: Record<string, string> | null;
  default?: InvoiceValue | null;
};

export type UserInvoiceDetailsSchema = {
  fields?: Record<string, InvoiceField> | null;
  /** What the user has saved, by field. */
  details?: Record<string, InvoiceValue | null> | null;
  detailsRequired: boolean;
  hasMissingContentFields: boolean;
};

export type ShowInvoiceSchema = OpaqueRecord;
export type DrovikInvoiceDetailsSchema = OpaqueRecord;
export type DrovikInvoiceFieldsCountrySchema = OpaqueRecord;
export type DrovikInvoiceCompanyParamsSchema = OpaqueRecord;
export type DrovikInvoiceIndividualParamsSchema = OpaqueRecord;
export type EcpayInvoiceDetailsSchema = OpaqueRecord;
export type EcpayInvoiceParamsSchema = OpaqueRecord;
export type SoftOneInvoiceDetailsSchema = OpaqueRecord;
export type SoftOneInvoiceFieldsCountrySchema = OpaqueRecord;
export type SoftOneInvoiceParamsSchema = OpaqueRecord;
