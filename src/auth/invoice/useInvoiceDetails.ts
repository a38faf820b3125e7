/*
 * Loads the invoice details and derives from them whether something required is still missing,
 * next to the error state and a way to load again.
 */
import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';

import { isIncomplete } from './invoiceFields';

/** Whether the operator still needs to know whom to bill. */
export function useInvoiceDetails() {
  // `currentData` is undefined as long as the current query has no answer, and the flag below is
  // then false.
  const { currentData, isError, refetch } = useGetInvoiceDetailsQuery(undefined, useIfSignedIn());
  return {
    invoiceData: currentData,
    isInvoiceError: isError,
    refetchInvoiceDetails: refetch,
    hasMissingInvoiceDetails: !!currentData?.detailsRequired && isIncomplete(currentData),
  };
}
