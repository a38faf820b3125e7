import {
  afterSuccess,
  api,
  CommonTag,
  holds,
  readAnew,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch } from '@/core/store';
import type { UserInvoiceDetailsSchema } from '@/platform/backend-client';

export const InvoiceApiTag = { GetInvoiceDetails: 'GetInvoiceDetails' } as const;

export const InvoiceEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(InvoiceApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getInvoiceDetails: build.query<UserInvoiceDetailsSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.invoices().getInvoiceDetails()),
        providesTags: [InvoiceApiTag.GetInvoiceDetails, CommonTag.Translated],
      }),

      /** Takes what has changed. */
      updateInvoice: build.mutation<unknown, Record<string, unknown>>({
        queryFn: withOutcome((changes, { dispatch }) => ({
          write: async () => {
            // The backend takes them only as a whole: what it has by now mustn't be lost.
            const { details } = await readInvoiceDetails(dispatch);
            return mobileSDK.invoices().createInvoiceDetails({ ...details, ...changes });
          },
          read: () => readInvoiceDetails(dispatch),
          find: ({ details }: UserInvoiceDetailsSchema) => holds(details, changes),
        })),
        invalidatesTags: afterSuccess(InvoiceApiTag.GetInvoiceDetails),
      }),
    }),
  });

export const {
  useGetInvoiceDetailsQuery,
  useLazyGetInvoiceDetailsQuery,
  useUpdateInvoiceMutation,
} = InvoiceEndpoints;

function readInvoiceDetails(dispatch: AppDispatch): Promise<UserInvoiceDetailsSchema> {
  return readAnew(InvoiceEndpoints.endpoints.getInvoiceDetails, undefined, dispatch);
}
