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

import { mergeEdit, type Edit } from '../mergeEdit';

export const InvoiceApiTag = { GetInvoiceDetails: 'GetInvoiceDetails' } as const;

export const InvoiceEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(InvoiceApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getInvoiceDetails: build.query<UserInvoiceDetailsSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.invoices().getInvoiceDetails()),
        providesTags: [InvoiceApiTag.GetInvoiceDetails, CommonTag.Translated],
      }),

      updateInvoice: build.mutation<unknown, Edit>({
        queryFn: withOutcome((edit, { dispatch }) => ({
          write: async () => {
            const { details } = await readInvoiceDetails(dispatch);
            return mobileSDK.invoices().createInvoiceDetails(mergeEdit(details, edit));
          },
          read: () => readInvoiceDetails(dispatch),
          find: ({ details }: UserInvoiceDetailsSchema) => holds(details, mergeEdit(details, edit)),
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
