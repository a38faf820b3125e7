/*
 * Loads the invoice details, shows them in a form and connects that to the mutation which saves
 * them. The frame gets the query itself, and the form appears inside it once there are fields to
 * describe.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import {
  useGetInvoiceDetailsQuery,
  useUpdateInvoiceMutation,
} from '@/backend/invoice/InvoiceEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { DescribedFormFrame } from '@/shared/forms/DescribedFormFrame';
import { useSaving } from '@/shared/forms/useSaving';

import { InvoiceForm } from './InvoiceForm';

export const InvoiceScreen = () => {
  // Frame and form share this ref, so the form can reach the view that it scrolls in.
  const scrollViewRef = useRef<ScrollView>(null);
  const { goBack } = useAppNavigation();
  const query = useGetInvoiceDetailsQuery(undefined, useIfSignedIn());
  const saving = useSaving(useUpdateInvoiceMutation(), goBack);
  // Unlike `data`, this is empty while the query is skipped, so no earlier answer fills the form.
  const invoiceData = query.currentData;

  return (
    <DescribedFormFrame queries={[query]} scrollViewRef={scrollViewRef}>
      {invoiceData?.fields && (
        <InvoiceForm {...saving} scrollViewRef={scrollViewRef} invoiceData={invoiceData} />
      )}
    </DescribedFormFrame>
  );
};
