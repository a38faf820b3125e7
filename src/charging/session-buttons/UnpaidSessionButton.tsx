import { useTranslation } from 'react-i18next';

import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { useAppNavigation } from '@/shared';

/** Leads to the session that must be paid first. */
export const UnpaidSessionButton = ({ sessionId }: { sessionId?: Identifier }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const showSession = () => {
    if (sessionId) navigate(ScreenName.SessionSummary, { sessionId: String(sessionId) });
  };
  return (
    <Button
      rightIcon={rtlChevronIcon}
      onPress={showSession}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('session:start.view-unpaid-session')}
    </Button>
  );
};
