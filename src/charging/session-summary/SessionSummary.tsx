import { useTranslation } from 'react-i18next';

import { useTariffInfo } from '@/charging/rules';
import { Alert, Typography } from '@/design_system/components';
import {
  PriceTypeEnum,
  type ChargingSessionSchema,
  type Identifier,
  type LocationSchema,
} from '@/platform/backend-client';
import { LocationTitle } from '@/public-charging/location/LocationTitle';

import { AmountPaidView } from './AmountPaidView';
import { ChargingPeriodsTable } from './ChargingPeriodsTable';
import { OptimizedSavingsInfoAlert } from './OptimizedSavingsInfoAlert';
import { PendingPaymentAlert } from './PendingPaymentAlert';
import { PowerHistoryChart } from './PowerHistoryChart';
import { ReceiptUrlButton } from './ReceiptUrlButton';
import { StatsSummaryView } from './StatsSummaryView';
import { StopReasonLabel } from './StopReasonLabel';
import { usePaymentData, type NextPayment } from './usePaymentData';

interface SessionSummaryProps {
  session: ChargingSessionSchema;
  location?: LocationSchema;
  tariffId?: Identifier | null;
  /** What pays when the driver tries again. */
  payment: NextPayment;
  receiptUrl?: string | null;
}

/** From what a driver wants to know first to the details. */
export const SessionSummary = ({
  session,
  location,
  tariffId,
  payment,
  receiptUrl,
}: SessionSummaryProps) => {
  const { t } = useTranslation();
  const isTariffFree = useTariffInfo(tariffId).priceType === PriceTypeEnum.Free;
  const paymentData = usePaymentData(session, payment);
  return (
    <>
      <LocationTitle
        location={{ name: location?.name ?? '', description: location?.description ?? '' }}
        style={{ marginBottom: 0 }}
      />
      <AmountPaidView {...session} {...{ paymentData, isTariffFree }} />
      {isTariffFree && <Alert title={t('session:summary.free-of-charge')} />}
      <StopReasonLabel stopReason={session.stopReason} />
      <PendingPaymentAlert paymentStatus={session.paymentStatus} />
      {!!session.powerHistory?.length && <PowerHistoryChart powerHistory={session.powerHistory} />}
      <StatsSummaryView {...session} />
      <OptimizedSavingsInfoAlert tariffId={tariffId} {...session} />
      {session.chargingPeriods && (
        <ChargingPeriodsTable
          chargingPeriods={session.chargingPeriods}
          currency={session.currency}
        />
      )}
      {receiptUrl && <ReceiptUrlButton receiptUrl={receiptUrl} />}
      {session.isExtending && (
        <Typography type="bodyBig">{t('session:summary.extending-explanation')}</Typography>
      )}
      {session.isExtended && (
        <Typography type="bodyBig">{t('session:summary.extended-explanation')}</Typography>
      )}
    </>
  );
};
