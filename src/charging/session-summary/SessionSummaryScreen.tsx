import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { SessionSummaryContainer } from './SessionSummaryContainer';

export const SessionSummaryScreen = ({ route }: AppScreenProps<'SessionSummary'>) => {
  const { sessionId, shouldNavigateToMap } = route.params;
  // The navigator keeps the screen: each session gets one of its own.
  return <SessionSummaryContainer key={sessionId} {...{ sessionId, shouldNavigateToMap }} />;
};
