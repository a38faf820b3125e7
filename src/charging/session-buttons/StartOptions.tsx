import { useTranslation } from 'react-i18next';

import { Reservations } from '@/charging/reservation/Reservations';
import { SessionAlert } from '@/charging/rules';
import { useSettings } from '@/core/settings/useSettings';
import { Button } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import { canStart, isUnderWay } from './situation';
import { StartAlerts } from './StartAlerts';
import type { useStartSituation } from './useStartSituation';
import { WaysToStart, type WaysToStartProps } from './WaysToStart';

type StartOptionsProps = WaysToStartProps & ReturnType<typeof useStartSituation>;

/** What the driver can begin here, with what stands against it. */
export const StartOptions = (props: StartOptionsProps) => {
  const { evse, situation, reservation, decision } = props;
  const { features } = useSettings();
  // What he has reserved before the operator stopped offering it can still be given up.
  const canReserveOrCancel = features?.reservations?.isEnabled || reservation.hasActiveReservation;
  return (
    <>
      <StartAlerts {...props} />
      {situation === 'unread' ? (
        <ReadAgain onPress={decision.refetch} />
      ) : (
        <WaysToStart {...props} />
      )}
      {evse.managedByOperator && canReserveOrCancel && !isUnderWay(situation) && (
        <Reservations
          evse={evse}
          isStartSessionButtonEnabled={canStart(situation)}
          isStartUnread={situation === 'unread'}
          startDecision={decision}
        />
      )}
    </>
  );
};

/** Nobody begins a charge without knowing what it costs and what pays for it. */
export const ReadAgain = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <>
      <SessionAlert message={t('common:generic-error.message')} />
      <Button onPress={onPress} style={{ marginBottom: theme.spacingS }}>
        {t('common:generic-error.retry-button')}
      </Button>
    </>
  );
};
