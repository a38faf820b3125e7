import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';

import { useGetProfileSessionStatsQuery } from '@/backend/session';
import { onlyCurrentData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Alert, Button, Loader } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { CardList } from '@/shared/CardList';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { hasMoreToShow } from './hasMoreToShow';
import { Header } from './Header';
import { HistoryCard } from './HistoryCard';
import { useHistory, type PeriodValues } from './useHistory';
import { usePinnedHead } from './usePinnedHead';

/** Sessions that surely fill a screen. */
const FULL_SCREEN = 10;

/**
 * Reads nothing until the driver comes here: each charge ends with its summary above this list, and the way
 * from there leads to the map.
 */
export const ChargingHistoryScreen = () => {
  const isFocused = useIsFocused();
  const [wasSeen, setWasSeen] = useState(isFocused);
  if (isFocused && !wasSeen) setWasSeen(true);
  return wasSeen && <ChargingHistory />;
};

/** Looks back on the driver's charges. */
const ChargingHistory = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const list = useRef<FlatList>(null);
  const [showHome, setShowHome] = useState(true);
  const [showPublic, setShowPublic] = useState(true);
  const { items, hasMore, isFetching, isError, ...history } = useHistory();
  const { currentData: stats } = useGetProfileSessionStatsQuery(history.startAndEndDate, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  const shown = items.filter(({ session }) => (session.isPersonal ? showHome : showPublic));

  // A list that is too short to be scrolled never comes to its end.
  const isTooShort =
    hasMore &&
    shown.length < FULL_SCREEN &&
    hasMoreToShow(shown, { showHome, showPublic }, stats?.energy);
  const isNextPageDue = isTooShort && !isFetching && !isError;
  const readNextPage = useEffectEvent(history.readNextPage);
  useEffect(() => {
    if (isNextPageDue) readNextPage();
  }, [isNextPageDue]);

  const choosePeriod = (period: PeriodValues) => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    history.choosePeriod(period);
  };

  // A summary lies over the list, which keeps its place beneath it.
  const { getState } = useAppNavigation();
  const isCovered = useRef(false);
  const arrive = () => (isCovered.current ? history.catchUp() : history.refresh());

  const isEmpty = !shown.length;
  const isReading = isFetching || isTooShort;
  const pinned = usePinnedHead();
  const header = (
    <View style={styles.header}>
      <Header
        {...pinned.head}
        period={history.period}
        setPeriod={choosePeriod}
        startAndEndDate={history.startAndEndDate}
        {...{ showHome, showPublic, setShowHome, setShowPublic }}
      />
      {isEmpty && !isReading && <Alert title={t('session:summary.no-results')} />}
    </View>
  );

  return (
    <ScreenContainerView
      showLoading={history.isLoading}
      errorComponent={{ show: isError && !history.isCutOff, onErrorRetry: history.readAgain }}
      refresh={arrive}
      onBlur={() => {
        isCovered.current = getState().index > 0;
      }}
      style={styles.frame}
    >
      <CardList
        ref={list}
        data={shown}
        keyExtractor={({ session }) => String(session.id)}
        renderItem={({ item }) => <HistoryCard sHistory={item} />}
        ListHeaderComponent={header}
        {...pinned.list}
        ListFooterComponent={
          history.isCutOff ? (
            <View style={styles.cutOff}>
              <Alert type="danger" title={t('common:generic-error.message')} />
              <Button onPress={history.readAgain}>{t('message:retry')}</Button>
            </View>
          ) : null
        }
        onEndReached={() => hasMore && !isError && history.readNextPage()}
        contentContainerStyle={styles.list}
      />
      {isEmpty && isReading && (
        <View style={styles.loader}>
          <Loader size="L" />
        </View>
      )}
    </ScreenContainerView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { paddingTop: 0, paddingBottom: 0 },
    header: {
      gap: theme.spacingXS,
      paddingTop: theme.spacingS,
      paddingBottom: theme.spacingXS,
      backgroundColor: theme.colorBase,
    },
    cutOff: { gap: theme.spacingS, marginTop: theme.spacingS },
    list: { paddingBottom: theme.spacingM },
    loader: {
      position: 'absolute',
      top: '50%',
      bottom: 0,
      start: 0,
      end: 0,
      justifyContent: 'center',
      pointerEvents: 'none',
    },
  }),
);
