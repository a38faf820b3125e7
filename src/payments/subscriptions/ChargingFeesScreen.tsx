/*
 * Draws the driver's charging sessions as a list of cards, under a header with the totals of the
 * running period and two checkboxes. Two queries feed it: the settings give the totals, the
 * session history gives the cards. Both get the same sign-in options, so they are skipped
 * together. The checkboxes filter the history already in memory, so ticking one changes the list
 * without a request. Loading and error display follow the history alone, and the totals are left
 * out while the settings have no data.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import {
  useGetSubscriptionSessionHistoryQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Checkbox, Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { calendar, coins } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type {
  SubscriptionSessionHistoryItemSchema,
  UserSubscriptionSchema,
} from '@/platform/backend-client';
import { CardGap, CardList } from '@/shared/CardList';
import { Figure, Figures } from '@/shared/Figures';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { usePlanPrice } from './usePlanPrice';

/** The charges that the plan's bills are made of. */
export const ChargingFeesScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const ifSignedIn = useIfSignedIn();
  const own = useGetSubscriptionSettingsQuery(undefined, ifSignedIn);
  const sessions = useGetSubscriptionSessionHistoryQuery(undefined, ifSignedIn);
  const [showPaid, setShowPaid] = useState(true);
  const [showDue, setShowDue] = useState(true);
  // A session belongs to exactly one checkbox, so clearing both leaves an empty list. With three
  // paid sessions and one due, clearing the paid box leaves one card. Stays undefined as long as
  // the history has no data.
  const shown = sessions.currentData?.filter(({ isPaid }) => (isPaid ? showPaid : showDue));

  // Serves both the retry button and the pull to refresh. RTK Query throws when refetch is called
  // on a query that was never started, which is the case while it is skipped, so the check has to
  // come first.
  const readAgain = () => {
    if (ifSignedIn.skip) return;
    void own.refetch();
    void sessions.refetch();
  };

  // Built as an element, not as a component declared in here: that would be a new component type
  // at each render, and React would mount the whole header afresh. The alert stands in the header,
  // below the checkboxes, so that they stay within reach when they have filtered everything away.
  const header = (
    <View style={styles.header}>
      {own.currentData && <Totals {...own.currentData} />}
      <Typography type="h1">{t('subscriptionPlans:charging_fees_history_title')}</Typography>
      <View style={styles.filters}>
        <Checkbox label={t('subscriptionPlans:paid')} checked={showPaid} onPress={setShowPaid} />
        <Checkbox label={t('subscriptionPlans:due')} checked={showDue} onPress={setShowDue} />
      </View>
      {!shown?.length && <Alert title={t('subscriptionPlans:no_results')} />}
    </View>
  );
  return (
    <ScreenContainerView
      showLoading={sessions.isFetching}
      skeletonLoaderType={ScreenName.ChargingFees}
      errorComponent={{ show: sessions.isError, onErrorRetry: readAgain }}
      refresh={readAgain}
      style={styles.frame}
    >
      <CardList
        data={shown}
        keyExtractor={({ sessionId }) => String(sessionId)}
        renderItem={({ item }) => <ChargingFeesItem item={item} />}
        ListHeaderComponent={header}
        ItemSeparatorComponent={CardGap}
        contentContainerStyle={styles.list}
      />
    </ScreenContainerView>
  );
};

/** Of the current billing period. */
const Totals = ({ plan, fees }: Pick<UserSubscriptionSchema, 'plan' | 'fees'>) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // The amounts belong to the plan, so the plan goes to the formatter.
  const formatPrice = usePlanPrice(plan);
  const { total, paid, due } = fees.chargingFeeAmount;
  const isDue = due > 0;
  // With a total of 20, of which 12 is paid and 8 is due, the 20 moves up into the title row and
  // the figures show 12 and 8. With nothing due there is one figure, the total, and the title row
  // has no amount. The label doubles as the React key, so the two labels must differ in every
  // language.
  const figures = isDue
    ? ([
        [t('subscriptionPlans:paid'), paid],
        [t('subscriptionPlans:due'), due],
      ] as const)
    : ([[t('subscriptionPlans:total_current_billing'), total]] as const);
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <Item
        sharpBorder
        leftElement={<Icon icon={coins} />}
        title={
          isDue ? t('subscriptionPlans:charging_fees_total') : t('subscriptionPlans:charging_fees')
        }
        rightElement={isDue && <Typography bold>{formatPrice(total)}</Typography>}
      />
      <Figures>
        {figures.map(([name, amount]) => (
          <Figure key={name} title={formatPrice(amount)} description={name} />
        ))}
      </Figures>
    </ItemsGroup>
  );
};

/**
 * Memoised because ticking a checkbox renders the screen again. The filter passes on the same item
 * objects, so a card that stays in the list is not drawn anew.
 */
const ChargingFeesItem = memo(function ChargingFeesItem({
  item,
}: {
  item: SubscriptionSessionHistoryItemSchema;
}) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Prices follow the session's own record and not the driver's present plan.
  const formatPrice = usePlanPrice(item);
  const { formatEnergy, formatSeconds } = useNumberFormatters();
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <Item
        sharpBorder
        leftElement={<Icon icon={calendar} />}
        title={item.startDate}
        rightElement={<Typography>{item.name}</Typography>}
      />
      <Item
        size="L"
        sharpBorder
        leftElement={<Icon icon={coins} />}
        title={formatPrice(item.totalAmount)}
        description={item.isPaid ? t('subscriptionPlans:paid') : t('subscriptionPlans:due')}
      />
      <Item
        sharpBorder
        title={`${t('subscriptionPlans:energy')} ${formatEnergy(item.totalEnergy)}`}
        rightElement={
          <Typography>
            {`${t('subscriptionPlans:duration')} ${formatSeconds(item.totalDuration)}`}
          </Typography>
        }
      />
    </ItemsGroup>
  );
});

/**
 * The frame gives up its vertical padding and the list takes it over as content padding, so that
 * the space scrolls along with the cards.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { paddingTop: 0, paddingBottom: 0 },
    header: { gap: theme.spacingS, paddingBottom: theme.spacingS },
    filters: { flexDirection: 'row', gap: theme.spacingS },
    list: { paddingTop: theme.spacingS, paddingBottom: theme.spacingM },
  }),
);
