/*
 * Puts contact details, invoice details and account buttons on one page, together with the
 * question asked before an account is removed. The invoice query here has the same argument as
 * that in InvoiceDetails, so both share one cache entry; this one only settles where the block
 * stands.
 */
import { useState } from 'react';

import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useGetProfileQuery } from '@/backend/profile';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useTheme } from '@/design_system/theme';
import { ConfirmationModal } from '@/shared/ConfirmationModal';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AccountActions } from './AccountActions';
import { ContactDetails } from './ContactDetails';
import { InvoiceDetails } from './InvoiceDetails';
import { useAccountRemoval } from './useAccountRemoval';

export const ProfileScreen = () => {
  const { theme } = useTheme();
  const { data: profile, isError, refetch } = useGetProfileQuery(undefined, useIfSignedIn());
  // An invoice cached at the first render puts the block above the buttons; otherwise it stays
  // below them until the screen is mounted anew.
  const { data: invoice } = useGetInvoiceDetailsQuery(undefined, useIfSignedIn());
  // Above the other buttons they would push these away beneath the finger.
  const [areInvoicesLate] = useState(!invoice);
  // Called whatever the profile says, as hooks must be; the flag then decides whether the button
  // and the question exist.
  const accountRemoval = useAccountRemoval();
  const removal = profile?.flags?.allow_user_to_remove_own_account ? accountRemoval : undefined;
  return (
    <>
      <ScreenContainerScrollView
        errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
        style={{ gap: theme.spacingM }}
      >
        <ContactDetails profile={profile} />
        {!areInvoicesLate && <InvoiceDetails />}
        <AccountActions removal={removal} />
        {areInvoicesLate && <InvoiceDetails />}
      </ScreenContainerScrollView>
      {removal && <ConfirmationModal {...removal.question} />}
    </>
  );
};
