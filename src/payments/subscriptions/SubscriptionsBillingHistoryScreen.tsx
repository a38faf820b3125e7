/*
 * Shows the driver's bills as a list that grows by pages. The page number is both the state of the
 * screen and the argument of the query, so changing it is what asks for other data. Reaching the
 * end of the list raises it, and refreshing sets it back to the first page. Each bill is a card
 * whose optional rows depend on what the record holds.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useGetBillingHistoryQuery } from '@/backend/subscriptions';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { calendar, coins } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type { SubscriptionBillingHistoryItemSchema } from '@/platform/backend-client';
import { CardGap, CardList } from '@/shared/CardList';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { getCreditCardImage } from '../card-pictures/getCreditCardImage';
import { ReceiptButton } from '../receipt/ReceiptButton';
import { usePlanPrice } from './usePlanPrice';

/** What the driver has paid for his plans, newest first. */
export const SubscriptionsBillingHistoryScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Counts from 1. The end of the list raises it by one at a time, and not beyond the last page
  // that the answer names.
  const [page, setPage] = useState(1);
  const ifSignedIn = useIfSignedIn();
  const {
    currentData: data,
    isFetching,
    isError,
    refetch,
  } = useGetBillingHistoryQuery(page, ifSignedIn);

  // The skip flag stops the expression before refetch, which RTK Query doesn't allow on a query
  // that hasn't started.
  const readAgain = () => void (ifSignedIn.skip || refetch());
  // From page 3 this goes back to page 1, and the changed argument moves the query. On page 1 the
  // same call would change nothing, so the query is asked again directly.
  const refresh = () => (page > 1 ? setPage(1) : readAgain());

  // The loading state covers the screen for the first page alone, so the list isn't hidden while
  // page 2 is on its way. Before there is an answer, Number of an undefined last page is NaN, the
  // comparison is false, and reaching the end does nothing. On page 3 of 3 it does nothing either.
  return (
    <ScreenContainerView
      showLoading={isFetching && page === 1}
      skeletonLoaderType={ScreenName.SubscriptionsBillingHistory}
      errorComponent={{ show: isError, onErrorRetry: readAgain }}
      refresh={refresh}
      style={styles.frame}
    >
      <CardList
        data={data?.data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <SubscriptionBillingHistoryItem item={item} />}
        ListHeaderComponent={
          data?.data.length ? null : (
            <Alert title={t('subscriptionPlans:billing_history_no_data')} />
          )
        }
        ItemSeparatorComponent={CardGap}
        refreshing={isFetching}
        onRefresh={refresh}
        onEndReached={() => page < Number(data?.lastPage) && setPage(page + 1)}
        contentContainerStyle={styles.list}
      />
    </ScreenContainerView>
  );
};

/**
 * Memoised so that a change of page or of the fetching flag doesn't redraw the cards whose item is
 * still the same object.
 */
const SubscriptionBillingHistoryItem = memo(function SubscriptionBillingHistoryItem({
  item,
}: {
  item: SubscriptionBillingHistoryItemSchema;
}) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Formats by the bill's own record, which may be for another plan than the present one.
  const formatPrice = usePlanPrice(item);
  const { baseFeeAmount: base, chargingFeeAmount: charging, receiptUrl } = item;
  // A base fee of 5 and charging fees of 12 give two texts, joined below with a plus sign. If one
  // of them is 0 it becomes false and is filtered out, leaving the other without the plus. With
  // both at 0 the array is empty and the row is left out.
  const fees = [
    base > 0 && `${formatPrice(base)} ${t('subscriptionPlans:base_fee_plus')}`,
    charging > 0 && `${formatPrice(charging)} ${t('subscriptionPlans:charging_fees_substring')}`,
  ].filter(Boolean);

  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <Item
        sharpBorder
        leftElement={<Icon icon={calendar} />}
        title={item.creationDate}
        rightElement={<Typography>{item.subscriptionPlanName}</Typography>}
      />
      <Item
        size="L"
        sharpBorder
        leftElement={<Icon icon={coins} />}
        title={formatPrice(item.totalAmount)}
        rightElement={receiptUrl && <ReceiptButton url={receiptUrl} />}
      />
      {item.paymentMethodType && (
        <Item
          sharpBorder
          title={t('subscriptionPlans:paid_via')}
          rightElement={<PaidVia {...item} />}
        />
      )}
      {fees.length > 0 && <Item sharpBorder title={fees.join(' + ')} />}
    </ItemsGroup>
  );
});

/**
 * Drawn only when the bill names a payment method type. Missing last digits become an empty text,
 * so that no "null" or "undefined" is written after the asterisks.
 */
const PaidVia = ({
  paymentMethodType,
  paymentMethodLast4,
}: Pick<SubscriptionBillingHistoryItemSchema, 'paymentMethodType' | 'paymentMethodLast4'>) => {
  const styles = useStyles();
  return (
    <View style={styles.method}>
      <Icon size="M" externalSVG={getCreditCardImage(paymentMethodType)} />
      <Typography>{`(**** ${paymentMethodLast4 ?? ''})`}</Typography>
    </View>
  );
};

/**
 * The list carries the vertical padding in place of the frame, so that the cards scroll up to the
 * edge.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { paddingTop: 0, paddingBottom: 0 },
    list: { paddingTop: theme.spacingS, paddingBottom: theme.spacingM },
    method: { flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS },
  }),
);
