import { useTranslation } from 'react-i18next';

import { AddInvoiceDetailsButton } from '@/auth/invoice/AddInvoiceDetailsButton';
import { SessionAlert } from '@/charging/rules';

import { RemedyButton } from './RemedyButtons';
import { StartOptions } from './StartOptions';
import { useStartSituation } from './useStartSituation';
import type { WaysToStartProps } from './WaysToStart';

type ChargingSessionButtonsContainerProps = Omit<WaysToStartProps, 'situation' | 'start'>;

/** What the driver can do here: start, or else what keeps him from it and the one way to mend that. */
export const ChargingSessionButtonsContainer = (props: ChargingSessionButtonsContainerProps) => {
  const { t } = useTranslation();
  const state = useStartSituation(props.evse, props.payment);

  if (state.situation === 'no invoice details') {
    return (
      <>
        <SessionAlert message={t('verify:cannot-start-charging.invoice-details-missing')} />
        <AddInvoiceDetailsButton />
      </>
    );
  }
  if (state.situation === 'remedy' && state.error) {
    return (
      <>
        <SessionAlert message={state.error.errorMessage} />
        <RemedyButton error={state.error} />
      </>
    );
  }
  return <StartOptions {...props} {...state} />;
};
