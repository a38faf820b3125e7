/*
 * Fits the invoice details into the shared described form. Their `fields` and the values held at
 * the moment decide what is asked, while `details` serves as the stored state. The operator's
 * country helps to find the start values, with an empty string where none is stored.
 */
import { useTranslation } from 'react-i18next';

import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import type { UserInvoiceDetailsSchema } from '@/platform/backend-client';
import { DescribedForm, type DescribedFormProps } from '@/shared/forms/DescribedForm';

import { calculateInvoiceFields, getStartValues, isIncomplete } from './invoiceFields';

/**
 * The caller may hand in what DescribedForm takes, but the props set below follow the spread and
 * win: a `describe` or `stored` from outside has no effect.
 */
interface InvoiceFormProps extends DescribedFormProps {
  invoiceData: UserInvoiceDetailsSchema;
}

/** Asks whom the operator bills. */
export const InvoiceForm = ({ invoiceData, ...rest }: InvoiceFormProps) => {
  const { t } = useTranslation();
  const { fields, details } = invoiceData;
  return (
    <DescribedForm
      {...rest}
      describe={(values) => calculateInvoiceFields(fields, values)}
      startValues={getStartValues(invoiceData, OperatorStorage.getOperatorCountry() ?? '')}
      stored={details}
      isRepeatable={({ invoice_required }) =>
        invoice_required === 'not_required' || isIncomplete(invoiceData)
      }
      placeholder={t('invoices:select_option')}
    />
  );
};
