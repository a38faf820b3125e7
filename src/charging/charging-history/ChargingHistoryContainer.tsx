import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';

import { Alert, Loader } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerView } from '@/shared';

import { Header } from './Header';
import { HistoryCard } from './HistoryCard';
import { useHistory } from './useHistory';

/** Looks back on the driver's charges. */
export const ChargingHistoryContainer = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const history = useHistory();
  const [showHome, setShowHome] = useState(true);
  const [showPublic, setShowPublic] = useState(true);

  const { items = [], isFetching } = history;
  const shown = items.filter(({ session }) => (session.isPersonal ? showHome : showPublic));
  const isEmpty = !shown.length;

  return (
    <ScreenContainerView
      showLoading={history.isLoading}
      errorComponent={{ show: history.isError, onErrorRetry: history.retry }}
      onFocus={history.refresh}
      style={styles.frame}
    >
      <FlatList
        data={shown}
        keyExtractor={({ session }) => String(session.id)}
        renderItem={({ item }) => <HistoryCard sHistory={item} />}
        ListHeaderComponent={
          <View style={styles.header}>
            <Header
              period={history.period}
              setPeriod={history.choosePeriod}
              startAndEndDate={history.startAndEndDate}
              {...{ showHome, showPublic, setShowHome, setShowPublic }}
            />
            {isEmpty && !isFetching && <Alert title={t('session:summary.no-results')} />}
          </View>
        }
        stickyHeaderIndices={[0]}
        onEndReached={history.readNextPage}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      {isEmpty && isFetching && (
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
      paddingTop: theme.spacingS,
      paddingBottom: theme.spacingXS,
      backgroundColor: theme.colorBase,
    },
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
