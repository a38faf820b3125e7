/*
 * Shows the balance header with the paged history beneath it, and a modal with the text of one
 * operation. The page number is state here and the argument of the history query, so scrolling to
 * the end and pulling down both work by changing it, or by refetching when it is 1 already. The
 * top-up status decides whether packages are read. Rows are held back until status and vouchers
 * have had their first answer, and the failures of three of the queries share one error display.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import {
  useGetBalanceHistoryQuery,
  useGetProfileVouchersQuery,
  useGetTopUpPackagesQuery,
  useGetTopUpStatusQuery,
} from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Alert, Loader } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { CardGap, CardList } from '@/shared/CardList';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { BalanceHistoryItem } from './BalanceHistoryItem';
import { Header } from './Header';
import { TransactionInfoModal } from './TransactionInfoModal';

/** The driver's prepaid money, and what has come and gone. */
export const MyBalanceScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const [page, setPage] = useState(1);
  // Empty means that the modal is closed: a row sets the text, and closing the modal empties it.
  const [transactionInfo, setTransactionInfo] = useState('');

  const history = useGetBalanceHistoryQuery(page, useIfSignedIn());
  const status = useGetTopUpStatusQuery(undefined, useIfSignedIn());
  // Both flags count as false until the status is there, so the packages aren't read before
  // top-ups are known to be enabled.
  const { topUpEnabled = false, autoTopUpEnabled = false } = status.currentData ?? {};
  // They are there when he wants one.
  const packages = useGetTopUpPackagesQuery(undefined, useIfSignedIn(topUpEnabled));
  // Only its loading state is used here, to hold the rows back; a failure of it does not bring up
  // the error component.
  const vouchers = useGetProfileVouchersQuery(undefined, useIfSignedIn());
  // What stands above the history would push it away beneath the finger.
  const isWaiting = status.isLoading || vouchers.isLoading;
  const failed = [history, status, packages].filter(({ isError }) => isError);
  // `data` keeps the last result while another page is being read, so the rows don't vanish
  // meanwhile; `currentData` would be undefined then.
  const { data: operations = [], lastPage } = history.data ?? {};

  const refresh = () => {
    // On page 1, setting 1 again would change nothing and so read nothing: that case needs
    // `refetch`, which throws on a query that hasn't been started.
    if (page > 1) setPage(1);
    // A link can lead a guest here, for whom nothing is read.
    else if (!history.isUninitialized) void history.refetch();
  };
  const readNextPage = () => {
    // With 3 as the last page, page 2 goes on to 3 and stays there. Before the first answer
    // `lastPage` is undefined, which becomes NaN, and the comparison is false.
    if (page < Number(lastPage)) setPage(page + 1);
  };

  return (
    <>
      <ScreenContainerView
        errorComponent={{
          show: failed.length > 0,
          // Asks again just for what has failed. A query that was skipped is not in error, so its
          // `refetch` is not called here.
          onErrorRetry: () => failed.forEach(({ refetch }) => void refetch()),
        }}
        refresh={refresh}
        testID="MyBalanceContainer"
        style={styles.frame}
      >
        <CardList
          data={isWaiting ? [] : operations}
          keyExtractor={(_, index) => `historyItem-${index}`}
          renderItem={({ item }) => (
            <BalanceHistoryItem item={item} setTransactionReason={setTransactionInfo} />
          )}
          ListHeaderComponent={
            <Header
              isTopUpEnabled={topUpEnabled}
              isAutoTopUpEnabled={autoTopUpEnabled}
              topUpPackage={status.currentData?.autoTopUpPackage}
              isWaiting={isWaiting}
            />
          }
          ListEmptyComponent={
            isWaiting || history.isFetching ? (
              <Loader size="L" />
            ) : (
              <Alert title={t('top-up-package:no_balance_records')} />
            )
          }
          ItemSeparatorComponent={CardGap}
          refreshing={history.isFetching}
          onRefresh={refresh}
          onEndReached={readNextPage}
          contentContainerStyle={styles.list}
        />
      </ScreenContainerView>
      <TransactionInfoModal description={transactionInfo} onClose={() => setTransactionInfo('')} />
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { paddingTop: 0, paddingBottom: 0 },
    list: { paddingVertical: theme.spacingS },
  }),
);
