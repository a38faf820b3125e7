/*
 * Shows a notice while the payment of a charge is pending, and renders nothing for a guest or for
 * any other status.
 */
import { useTranslation } from 'react-i18next';

import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import { Alert } from '@/design_system/components';
import { PaymentStatusEnum, type ChargingSessionSchema } from '@/platform/backend-client';

export const PendingPaymentAlert = ({
  paymentStatus,
}: Pick<ChargingSessionSchema, 'paymentStatus'>) => {
  const { t } = useTranslation();
  const isAdHoc = useAppSelector(selectIsAdHoc);
  // An undefined or null status isn't Pending either, so it ends here too.
  if (isAdHoc || paymentStatus !== PaymentStatusEnum.Pending) return null;
  return <Alert title={t('session:summary.pending-payment')} />;
};
