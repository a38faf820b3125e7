/*
 * Shows the billing details with a button to edit them, or nothing at all when there are none.
 * Loading, failure and an empty table are settled in that order before the section is drawn.
 */
import { useTranslation } from 'react-i18next';

import { generateInvoiceDetailsTableData } from '@/auth/invoice/invoiceFields';
import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button, Loader, TableList } from '@/design_system/components';
import { penToSquare } from '@/design_system/icons';
import { useReadOnFocus } from '@/shared/screen-container/useReadOnFocus';

import { ProfileSection } from './ProfileSection';

/** Whom the operator bills, once that is known. */
export const InvoiceDetails = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const {
    data: invoice,
    isFetching,
    isError,
    refetch,
  } = useGetInvoiceDetailsQuery(undefined, useIfSignedIn());
  // "Later" is when the driver comes back.
  useReadOnFocus(() => isError && refetch());
  // Only a read without an invoice at hand shows the loader; a later one doesn't replace the table
  // with it.
  if (isFetching && !invoice) return <Loader size="M" />;
  // Stands before the rows, so a failed reread shows the alert even with an older invoice still in
  // data.
  if (isError) return <Alert type="danger" title={t('invoices:error')} />;

  const rows = invoice?.details ? generateInvoiceDetailsTableData(invoice) : [];
  if (!rows.length) return null;
  return (
    <ProfileSection title={t('invoices:edit-details-title')}>
      <TableList rows={rows} />
      <Button leftIcon={penToSquare} onPress={() => navigate(ScreenName.UserInvoice)}>
        {t('invoices:edit-button')}
      </Button>
    </ProfileSection>
  );
};
