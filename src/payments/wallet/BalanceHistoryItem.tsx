/*
 * Draws one entry of the balance history as two rows: the date with its buttons, and the signed
 * amount with its note. The sign comes from formatAmount, which strips a minus that is there
 * before adding its own, so a debit of '5.00' and one of '-5.00' both read '-5.00'. The text
 * behind the info button isn't shown here but passed up through setTransactionReason.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Button, Icon, Item, ItemsGroup } from '@/design_system/components';
import { calendar, circleInfo, coins } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { OperationTypeEnum, type BalanceHistorySchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { ReceiptButton } from '../receipt/ReceiptButton';

/** Backends write what was taken off with a minus or without one. */
export const formatAmount = (
  { operationType }: Pick<BalanceHistorySchema, 'operationType'>,
  formattedAmount: string,
) =>
  operationType === OperationTypeEnum.Debit
    ? `-${formattedAmount.replaceAll('-', '')}`
    : `+${formattedAmount}`;

interface BalanceHistoryItemProps {
  item: BalanceHistorySchema;
  /**
   * Must stay the same function between renders: memo compares the props by identity, and a new
   * one would draw each row again.
   */
  setTransactionReason: (reason: string) => void;
}

/** The list grows: rows that stay aren't drawn anew. */
export const BalanceHistoryItem = memo(function HistoryItem({
  item,
  setTransactionReason,
}: BalanceHistoryItemProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { timestamp, amount, currency, operationType, note, receiptUrl } = item;
  // With || an empty reason also falls back to app_info. If both are empty the info button is left
  // out.
  const reason = item.reason || item.app_info;
  // Decides the colour of the icon only; formatAmount looks at the operation type by itself.
  const isCredit = operationType === OperationTypeEnum.Credit;

  // A missing amount is formatted as 0, and a null note becomes undefined, so that the row has no
  // description.
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup} testID="HistoryItemGroup">
      <Item
        sharpBorder
        leftElement={<Icon icon={calendar} />}
        title={formatDate(timestamp)}
        rightElement={
          <View style={styles.buttons}>
            {!!reason && (
              <Button
                type="text"
                size="M"
                rightIcon={circleInfo}
                onPress={() => setTransactionReason(reason)}
              >
                {t('wallet:info-button')}
              </Button>
            )}
            {!!receiptUrl && <ReceiptButton url={receiptUrl} />}
          </View>
        }
      />
      <Item
        size="L"
        sharpBorder
        leftElement={
          <Icon icon={coins} iconColor={isCredit ? theme.colorSuccess : theme.colorDanger} />
        }
        title={formatAmount(item, formatFieldPrice(amount ?? 0, currency))}
        description={note ?? undefined}
      />
    </ItemsGroup>
  );
});

/**
 * Views stack their children from top to bottom by default; this puts the info and receipt buttons
 * side by side.
 */
const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
