import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';

/** Whether the operator still needs to know whom to bill. */
export function useInvoiceDetails() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { currentData, isError, refetch } = useGetInvoiceDetailsQuery(undefined, {
    skip: !isAuthenticated,
  });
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
