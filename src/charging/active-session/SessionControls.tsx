/*
 * Puts together the alerts and buttons for acting on a charge. The request state comes in from the
 * screen, while the schedule and smart charging data come from the session through this
 * component's own selector. One busy flag ties the two buttons together, so that a request to end
 * and one to boost aren't started side by side. The smaller components below decide for themselves
 * whether they show, from the tariff, the schedule entry or the error code they get.
 */
import { useTranslation } from 'react-i18next';

import { selectActiveSessionEvseErrorCode } from '@/backend/session';
import { SessionAlert, useTariffInfo } from '@/charging/rules';
import {
  useActiveSession,
  type useBoostSession,
  type useEndSession,
} from '@/charging/session-control';
import { useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { carBolt, plugXmark } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import {
  EvseErrorCodeEnum,
  PriceTypeEnum,
  SmartChargingScheduleTypeEnum,
  type ChargingSessionScheduleSchema,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';

import { OptimizedOffPeakInfoAlert } from './OptimizedOffPeakInfoAlert';
import { getCurrentSmartChargingSchedule } from './sessionRules';

interface SessionControlsProps {
  tariffId?: Identifier | null;
  /**
   * The types follow the hooks, which are imported as types only: they are called in the screen,
   * and calling them again here could give separate request state.
   */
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
  // The entry in force is split off because the boost button needs it too; the rest goes to the
  // info alert alone.
  const { currentSmartChargingSchedule, ...plan } = useActiveSession(selectPlan);
  const { isLoadingEndSession, hasEndSessionError, hasSessionEndedSuccessfully } = ending;
  const { isLoadingUpdateSession, hasUpdateSessionError } = boosting;
  // Success still counts as ending: the request has gone through, but the charge may take a while
  // to stop. The button keeps its loading look meanwhile and can't send a second request.
  const isEnding = isLoadingEndSession || hasSessionEndedSuccessfully;
  // While a boost loads, the end button is disabled but shows no loading state. While the charge
  // ends, both are disabled and only the end button shows loading.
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

interface EndChargingSessionButtonProps {
  /**
   * Drives the look of the button, and is set apart from disabled because a running boost blocks
   * this button without making it load.
   */
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const EndChargingSessionButton = (props: EndChargingSessionButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // What follows the spread props is fixed, so a caller decides only the progress, the blocking
  // and the press.
  return (
    <Button
      {...props}
      leftIcon={plugXmark}
      loadingText={t('session:running.button-loading')}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('session:running.button')}
    </Button>
  );
};

const { BoostStart, Charging } = SmartChargingScheduleTypeEnum;

interface BoostChargingSessionButtonProps {
  isLoading: boolean;
  disabled: boolean;
  tariffId?: Identifier | null;
  /**
   * The boost button tells its cases apart by the type of this entry; null, when no entry's time
   * has come, leaves nothing to boost.
   */
  currentSmartChargingSchedule: ChargingSessionScheduleSchema | null;
  onPress: () => void;
}

/** For who can't wait for the cheap hours. */
export const BoostChargingSessionButton = ({
  isLoading,
  disabled,
  tariffId,
  currentSmartChargingSchedule: current,
  onPress,
}: BoostChargingSessionButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { priceType } = useTariffInfo(tariffId);
  // Once a boost has started its entry has the type BoostStart, so the button goes away. A
  // Charging entry keeps it in view but disabled further down, and a Waiting one leaves it active
  // unless a request is running.
  if (!current || current.type === BoostStart || priceType !== PriceTypeEnum.Optimised) return null;
  return (
    <Button
      type="secondary"
      leftIcon={carBolt}
      isLoading={isLoading}
      loadingText={t('session:running.button-waiting')}
      disabled={disabled || current.type === Charging}
      onPress={onPress}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('session:running.button-boost-charge')}
    </Button>
  );
};

/** What the charger complains about, where the driver can do something about it. */
export const EvseErrorCodAlert = () => {
  const { t } = useTranslation();
  // The code is read from the store here, so a change of error doesn't have to pass through the
  // controls.
  switch (useAppSelector(selectActiveSessionEvseErrorCode)) {
    // Falls through to the next case on purpose of sharing one text: a ground failure shows the
    // communication message.
    case EvseErrorCodeEnum.EVCommunicationError:
    case EvseErrorCodeEnum.GroundFailure:
      return <SessionAlert type="danger" message={t('session:error-code.EVCommunicationError')} />;
    case EvseErrorCodeEnum.ConnectorLockFailure:
      return <SessionAlert type="danger" message={t('session:error-code.ConnectorLockFailure')} />;
    // Also covers the time when there is no error code.
    default:
      return null;
  }
};
