import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { UserInvoiceDetailsSchema } from '@/platform/backend-client';

export const InvoiceApiTag = { GetInvoiceDetails: 'GetInvoiceDetails' } as const;

export const InvoiceEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(InvoiceApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getInvoiceDetails: build.query<UserInvoiceDetailsSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.invoices().getInvoiceDetails()),
        providesTags: [InvoiceApiTag.GetInvoiceDetails],
      }),

      updateInvoice: build.mutation<unknown, Record<string, unknown>>({
        queryFn: (values) => toCacheResult(() => mobileSDK.invoices().createInvoiceDetails(values)),
        invalidatesTags: [InvoiceApiTag.GetInvoiceDetails],
      }),
    }),
  });

export const {
  useGetInvoiceDetailsQuery,
  useLazyGetInvoiceDetailsQuery,
  useUpdateInvoiceMutation,
} = InvoiceEndpoints;
