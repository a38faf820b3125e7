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
import type { AppDispatch, RootState } from '@/core/store';
import type { UserInvoiceDetailsSchema } from '@/platform/backend-client';

import { mergeEdit, readBeneath, type Edit } from '../mergeEdit';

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
        queryFn: withOutcome((edit, { dispatch, getState }) => ({
          write: async () => {
            const shown = selectInvoiceDetails(getState())!;
            const { details } = await readBeneath(mobileSDK.invoices().getInvoiceDetails(), shown);
            const saved = mergeEdit(details, edit);
            const answer = await mobileSDK.invoices().createInvoiceDetails(saved);
            dispatch(showDetails(saved));
            return answer;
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

const selectInvoiceDetails = (state: unknown): UserInvoiceDetailsSchema | undefined =>
  InvoiceEndpoints.endpoints.getInvoiceDetails.select()(state as RootState).data;

/** What he has saved, before it is read again. */
const showDetails = (details: UserInvoiceDetailsSchema['details']) =>
  InvoiceEndpoints.util.updateQueryData('getInvoiceDetails', undefined, (invoice) => {
    invoice.details = details;
  });

function readInvoiceDetails(dispatch: AppDispatch): Promise<UserInvoiceDetailsSchema> {
  return readAnew(InvoiceEndpoints.endpoints.getInvoiceDetails, undefined, dispatch);
}
