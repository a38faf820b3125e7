import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';

/** Whether the operator still needs to know whom to bill. */
export function useInvoiceDetails() {
  const { currentData, isError, refetch } = useGetInvoiceDetailsQuery(undefined, useIfSignedIn());
  return {
    invoiceData: currentData,
    isInvoiceError: isError,
    refetchInvoiceDetails: refetch,
    hasMissingInvoiceDetails:
      !!currentData?.detailsRequired &&
      (isEmpty(currentData.details) || !!currentData.hasMissingContentFields),
  };
}

const isEmpty = (details: unknown) => !details || !Object.keys(details).length;
