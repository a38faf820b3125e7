import { useTranslation } from 'react-i18next';

import type { SessionError } from '@/charging/session-control';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { plus, rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { CompleteProfileButton } from '@/payments/payment-methods/CompleteProfileButton';
import type { Identifier } from '@/platform/backend-client';

export const hasRemedy = (error?: SessionError) =>
  !!error &&
  (error.shouldShowTopUpButton || error.shouldShowUnpaidSessionButton || error.shouldVerifyProfile);

/** The one that helps after a refusal. */
export const RemedyButton = ({ error }: { error: SessionError }) => {
  if (error.shouldShowTopUpButton) return <AddTopUpButton />;
  if (error.shouldShowUnpaidSessionButton) {
    return <UnpaidSessionButton sessionId={error.sessionId} />;
  }
  return <CompleteProfileButton />;
};

export const AddTopUpButton = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  return (
    <Button
      leftIcon={plus}
      onPress={() => navigate(ScreenName.TopUpBalance)}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('top-up-package:top_up_button')}
    </Button>
  );
};

/** Leads to the session that must be paid first. */
export const UnpaidSessionButton = ({ sessionId }: { sessionId?: Identifier }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const showSession = () => {
    if (sessionId) navigate(ScreenName.SessionSummary, { sessionId: String(sessionId) });
    // Not every refusal names it. The history marks what is unpaid.
    else navigate(ScreenName.ChargingHistoryStack);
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
