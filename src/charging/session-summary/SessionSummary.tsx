/*
 * Lays out the whole summary of one charge, from the place and the price down to the periods, the
 * receipt and notes on an extended charge. The session is the main source: its fields are spread
 * into the smaller views, which pick what they need and mostly render nothing when it is missing.
 * The tariff and the payment are worked out once here and handed to AmountPaidView.
 */
import { useTranslation } from 'react-i18next';

import { LocationTitle } from '@/charging/location/LocationTitle';
import { useTariffInfo } from '@/charging/rules';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import { Alert, Button, Typography } from '@/design_system/components';
import type { Payment } from '@/payments/payment-choice/usePayment';
import {
  PaymentStatusEnum,
  PriceTypeEnum,
  StopReasonEnum,
  type ChargingSessionSchema,
  type Identifier,
  type LocationSchema,
} from '@/platform/backend-client';
import { useReceipt } from '@/shared/useDownload';

import { AmountPaidView } from './AmountPaidView';
import { ChargingPeriodsTable } from './ChargingPeriodsTable';
import { OptimizedSavingsInfoAlert } from './OptimizedSavingsInfoAlert';
import { PowerHistoryChart } from './PowerHistoryChart';
import { StatsSummaryView } from './StatsSummaryView';
import { usePaymentData } from './usePaymentData';

interface SessionSummaryProps {
  session: ChargingSessionSchema;
  /**
   * While it is undefined, the title gets empty strings for name and description.
   */
  location?: LocationSchema;
  /**
   * Decides whether the charge counts as free, and is passed on to the savings alert.
   */
  tariffId?: Identifier | null;
  /** What pays when the driver tries again. */
  payment: Payment | undefined;
  /**
   * Without it there is no receipt button.
   */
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
  // A free tariff has two effects below: AmountPaidView leaves out the payment figure, and an
  // alert says that the charge was free.
  const isTariffFree = useTariffInfo(tariffId).priceType === PriceTypeEnum.Free;
  const paymentData = usePaymentData(session, payment);
  // The !! before the history's length matters: a bare 0 would be rendered as text outside a Text
  // element, which React Native doesn't allow. An empty chargingPeriods, unlike null, still gives
  // a table with headers and no rows.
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

const { TimeLimit, AuthorizationAmountReached, EnergyExceeded } = StopReasonEnum;
/**
 * Typed as unknown so that has() takes any stopReason, null and undefined included.
 */
const EXPLAINED = new Set<unknown>([TimeLimit, AuthorizationAmountReached, EnergyExceeded]);

/** Which limit has ended the charge, if one has. */
export const StopReasonLabel = ({ stopReason }: Pick<ChargingSessionSchema, 'stopReason'>) => {
  const { t } = useTranslation();
  // The reason becomes part of the translation key below, so a reason added to the set needs a
  // text under its own value.
  if (!EXPLAINED.has(stopReason)) return null;
  return <Alert type="danger" title={t(`session:summary.${stopReason}`)} />;
};

export const PendingPaymentAlert = ({
  paymentStatus,
}: Pick<ChargingSessionSchema, 'paymentStatus'>) => {
  const { t } = useTranslation();
  const isAdHoc = useAppSelector(selectIsAdHoc);
  // A guest sees no such notice, whatever the status.
  if (isAdHoc || paymentStatus !== PaymentStatusEnum.Pending) return null;
  return <Alert title={t('session:summary.pending-payment')} />;
};

export const ReceiptUrlButton = ({ receiptUrl }: { receiptUrl: string }) => {
  const { t } = useTranslation();
  const { openReceipt, isLoading } = useReceipt(receiptUrl);
  return (
    <Button isLoading={isLoading} onPress={openReceipt}>
      {t('session:summary.receipt-button')}
    </Button>
  );
};
