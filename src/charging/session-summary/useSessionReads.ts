import { useGetSessionReceiptBySessionIdQuery, useLazyGetSessionQuery } from '@/backend/session';
import type { Identifier } from '@/platform/backend-client';

/** The session, read whenever its screen is shown, and its receipt, which the backend issues later. */
export function useSessionReads(sessionId: Identifier) {
  const [readSession, reading] = useLazyGetSessionQuery();
  const receipt = useGetSessionReceiptBySessionIdQuery(String(sessionId));

  const readReceipt = () => {
    if (!receipt.currentData && !receipt.isUninitialized) void receipt.refetch();
  };

  const { data: session, isUninitialized, isFetching, isError } = reading;
  return {
    session,
    receiptUrl: receipt.currentData,
    isReading: isUninitialized || (isFetching && !session),
    hasFailed: isError || !session,
    read() {
      void readSession(sessionId);
      readReceipt();
    },
  };
}
