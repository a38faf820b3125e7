/*
 * Shows the vouchers that expire, and nothing at all when there are none. The container reads the
 * driver's vouchers, reads them again when the screen gets the focus, and gives each time-limited
 * one to an item. The item lays out the original value, what remains and the expiry date, and
 * colours the date when it is near. Both components take their styles from the same theme-based
 * sheet at the end.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useGetProfileVouchersQuery } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Alert, Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { calendar, coins, handHoldingDollar, ticket } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type { TimeLimitedVoucherSchema } from '@/platform/backend-client';
import { countDaysUntil } from '@/shared/dates/dates';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';
import { useReadOnFocus } from '@/shared/screen-container/useReadOnFocus';

/** Money that is lost when it isn't used in time. */
export const TimeLimitedVoucherContainer = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { data, isError, isUninitialized, refetch } = useGetProfileVouchersQuery(
    undefined,
    useIfSignedIn(),
  );
  // A query that was skipped, as for a guest, has nothing to refetch, and `refetch` would throw;
  // the `||` stops before it.
  useReadOnFocus(() => isUninitialized || refetch());
  // Covers the time before the first answer, a failure without data and an empty list. The error
  // notice below therefore appears only above vouchers from an earlier read.
  if (!data?.timeLimited.length) return null;

  return (
    <View style={styles.section}>
      <Typography type="h1">{t('wallet:time-limited-vouchers.title')}</Typography>
      {isError && <Alert type="danger" title={t('wallet:time-limited-vouchers.unable-to-load')} />}
      {data.timeLimited.map((voucher) => (
        <TimeLimitedItem key={voucher.id} voucher={voucher} />
      ))}
    </View>
  );
};

/** So many whole days around its end, a voucher is marked. */
const CLOSE_DAYS = 5;

/**
 * One voucher as a group of items. The title row is left out when the title is empty or missing;
 * the other rows are there in any case.
 */
const TimeLimitedItem = ({ voucher }: { voucher: TimeLimitedVoucherSchema }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  const { formatDate } = useDateTimeFormat();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { title, totalAmount, remainingAmount, expiryDate, currency } = voucher;
  // The font scale widens the least width of each half. At scale 1 the two need 304 plus the gap;
  // at 1.5, if the theme's maximum allows it, each needs 228 and the pair 456 plus the gap. When
  // the row is narrower, the second half wraps, and `flex: 1` lets each fill its line.
  const { fontScale } = useWindowDimensions();
  // A date stays in one line; on a narrow phone, or in large letters, it goes under the sum.
  const half = { flex: 1, minWidth: 152 * Math.min(fontScale, theme.maxFontSizeScale) };
  // The absolute value marks both sides of the end: 5 and -5 are marked, 6 and -6 are not.
  const isClose = Math.abs(countDaysUntil(expiryDate)) <= CLOSE_DAYS;

  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      {!!title && <Item sharpBorder leftElement={<Icon icon={ticket} />} title={title} />}
      <Item
        sharpBorder
        leftElement={<Icon icon={handHoldingDollar} />}
        description={t('wallet:time-limited-vouchers.original-value')}
        rightElement={<Typography bold>{formatFieldPrice(totalAmount, currency)}</Typography>}
      />
      <View style={styles.row}>
        <Item
          size="L"
          sharpBorder
          leftElement={<Icon icon={coins} />}
          title={formatFieldPrice(remainingAmount, currency)}
          titleStyle={styles.figure}
          description={t('wallet:time-limited-vouchers.remaining')}
          style={half}
        />
        <Item
          size="L"
          sharpBorder
          leftElement={<Icon icon={calendar} />}
          title={formatDate(expiryDate)}
          titleStyle={[styles.figure, isClose && { color: theme.colorDanger }]}
          description={t('wallet:time-limited-vouchers.expiry-date')}
          style={half}
        />
      </View>
    </ItemsGroup>
  );
};

/**
 * `flexWrap` on the row is what lets the date go under the sum; without it the least widths of the
 * halves could not move it to a second line.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    section: { gap: theme.spacingXS },
    // Two of them stand side by side.
    figure: { fontSize: theme.fonts.fontsHeadingsH2FontSize },
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingItemsGroup },
  }),
);
