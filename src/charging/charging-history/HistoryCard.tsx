import { memo } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button, Icon, Item, ItemsGroup, SpacingComponent } from '@/design_system/components';
import {
  boltSolid,
  calendar,
  coins,
  house,
  mapLocation,
  rtlChevronIcon,
  triangleExclamationSolid,
} from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { PaymentStatusEnum, type SessionHistorySchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { Figure, Figures } from '@/shared/Figures';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

const { Failed, Paid, PartiallyPaid } = PaymentStatusEnum;

interface HistoryCardProps {
  sHistory: SessionHistorySchema;
}

/** A charge in short, with the way to its summary. The list grows: cards that stay aren't drawn anew. */
export const HistoryCard = memo(function HistoryCard({
  sHistory: { session, note },
}: HistoryCardProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const { formatDateTime } = useDateTimeFormat();
  const { formatEnergy } = useNumberFormatters();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { id, paymentStatus, amount, amountDue, currency } = session;

  const hasCost = paymentStatus === Paid || paymentStatus === PartiallyPaid;
  const isUnpaid = paymentStatus === Failed || paymentStatus === PartiallyPaid;
  const due = t('session:summary.failed-payment.amount-due', {
    amount: formatFieldPrice(amountDue, currency),
  });

  return (
    <ItemsGroup sharpBorder rowGap={theme.spacingItemsGroup}>
      <SpacingComponent />
      <Item
        sharpBorder
        leftElement={<Icon icon={calendar} />}
        title={formatDateTime(session.startedAt)}
        rightElement={
          <Button
            type="text"
            size="M"
            rightIcon={rtlChevronIcon}
            onPress={() => navigate(ScreenName.SessionSummary, { sessionId: id })}
          >
            {t('session:summary.view')}
          </Button>
        }
      />
      <Item
        sharpBorder
        leftElement={<Icon icon={session.isPersonal ? house : mapLocation} />}
        title={note}
      />
      <Figures>
        <Figure
          size="S"
          icon={boltSolid}
          title={formatEnergy(session.energy)}
          description={t('personalAssets:configuration.settings.description.energy')}
        />
        {hasCost && (
          <Figure
            size="S"
            icon={coins}
            title={formatFieldPrice(amount, currency)}
            description={t('personalAssets:configuration.settings.description.costs')}
          />
        )}
      </Figures>
      {isUnpaid && Number(amountDue) > 0 && (
        <Item
          sharpBorder
          leftElement={<Icon icon={triangleExclamationSolid} iconColor={theme.colorDanger} />}
          title={`${t('session:summary.failed-payment.payment-failed')}${due}`}
        />
      )}
    </ItemsGroup>
  );
});
