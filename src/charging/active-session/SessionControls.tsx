import { useTranslation } from 'react-i18next';

import { SessionAlert } from '@/charging/rules';
import {
  useActiveSession,
  type useBoostSession,
  type useEndSession,
} from '@/charging/session-control';
import type { ChargingSessionSchema, Identifier } from '@/platform/backend-client';

import { BoostChargingSessionButton } from './BoostChargingSessionButton';
import { EndChargingSessionButton } from './EndChargingSessionButton';
import { EvseErrorCodAlert } from './EvseErrorCodAlert';
import { getCurrentSmartChargingSchedule } from './getCurrentSmartChargingSchedule';
import { OptimizedOffPeakInfoAlert } from './OptimizedOffPeakInfoAlert';

interface SessionControlsProps {
  tariffId?: Identifier | null;
  ending: ReturnType<typeof useEndSession>;
  boosting: ReturnType<typeof useBoostSession>;
}

/** Asks for the entry in force with each event: only time moves it on. */
const selectPlan = (session?: ChargingSessionSchema) => ({
  evseStatus: session?.evseStatus,
  smartCharging: session?.smartCharging,
  smartChargingSchedule: session?.smartChargingSchedule,
  currentSmartChargingSchedule: getCurrentSmartChargingSchedule(session?.smartChargingSchedule),
});

/** What the driver can do about his charge, and what became of it. */
export const SessionControls = ({ tariffId, ending, boosting }: SessionControlsProps) => {
  const { t } = useTranslation();
  const { currentSmartChargingSchedule, ...plan } = useActiveSession(selectPlan);
  const { isLoadingEndSession, hasEndSessionError, hasSessionEndedSuccessfully } = ending;
  const { isLoadingUpdateSession, hasUpdateSessionError } = boosting;
  const isEnding = isLoadingEndSession || hasSessionEndedSuccessfully;
  const isBusy = isEnding || isLoadingUpdateSession;

  return (
    <>
      {hasSessionEndedSuccessfully && (
        <SessionAlert type="info" message={t('session:running.waiting-for-stop-message')} />
      )}
      {hasEndSessionError && <SessionAlert type="danger" message={t('session:running.failure')} />}
      {hasUpdateSessionError && (
        <SessionAlert type="danger" message={t('session:running.boost-fail')} />
      )}
      <EvseErrorCodAlert />
      <OptimizedOffPeakInfoAlert {...{ tariffId, currentSmartChargingSchedule, ...plan }} />
      <EndChargingSessionButton
        isLoading={isEnding}
        disabled={isBusy}
        onPress={ending.handleEndSession}
      />
      <BoostChargingSessionButton
        {...{ tariffId, currentSmartChargingSchedule }}
        isLoading={isLoadingUpdateSession}
        disabled={isBusy}
        onPress={() => void boosting.handleBoostSession()}
      />
    </>
  );
};
