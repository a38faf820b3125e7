/*
 * Lists the live figures of the charge as a table. The component takes the whole session and
 * checks that the charge point reports meter values; the hook below supplies a function that turns
 * the session into rows. The settings decide which rows exist, and the session's status decides
 * whether they show figures or dashes.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { useActiveSession } from '@/charging/session-control';
import { useSettings } from '@/core/settings/useSettings';
import { TableList } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import {
  EvseCapabilityEnum,
  SessionStatusEnum,
  type ChargingSessionSchema,
  type Coded,
} from '@/platform/backend-client';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

interface SessionStatisticsProps {
  capabilities?: Coded<EvseCapabilityEnum>[] | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * Selects the whole session, so the table can follow every figure in it.
 */
const selectAll = (session?: ChargingSessionSchema) => ({ session });

/** The figures that move with each live event. A charge point without a meter has none. */
export const SessionStatistics = ({ capabilities, style }: SessionStatisticsProps) => {
  const { theme } = useTheme();
  const { session } = useActiveSession(selectAll);
  // The hook only prepares the row builder. It has to run before the early return below, since
  // hooks must be called in the same order on each render.
  const toRows = useRows();
  // Capabilities that are missing or null hide the table just as a list without meter values does.
  if (!session || !capabilities?.includes(EvseCapabilityEnum.METERVALUES)) return null;

  const line = { borderBottomWidth: 1, borderBottomColor: theme.color1 };
  return <TableList rows={toRows(session).map((row) => ({ ...row, style: line }))} style={style} />;
};

/** Gives the rows that the operator wants. What the charger has lost track of is a dash. */
function useRows() {
  const { t } = useTranslation();
  const { formatPower, formatEnergy, formatSeconds } = useNumberFormatters();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  // Without session settings all four flags are undefined, which leaves the table without rows.
  const { isShowPowerEnabled, isShowEnergyEnabled, isShowDurationEnabled, isShowAmountEnabled } =
    useSettings().features?.sessions ?? {};

  return (session: ChargingSessionSchema) => {
    const { status, power, energy, totalDuration, totalAmount, currency, isPersonal } = session;
    // In this status even figures that are present give way to a dash. In others, a missing energy
    // reads as 0 and not as a dash.
    const isKnown = status !== SessionStatusEnum.Unknown;
    // A flag that is off leaves a falsy entry, which the filter at the end removes. With power on
    // and energy off, the list starts as a row and a falsy value, and only the row stays. A
    // personal session drops the amount row altogether, while a missing currency keeps the row and
    // shows a dash.
    return [
      isShowPowerEnabled && {
        header: t('session:running.power'),
        text: isKnown ? formatPower(power) : '-',
      },
      isShowEnergyEnabled && {
        header: t('session:running.energy'),
        text: isKnown ? formatEnergy(energy ?? 0) : '-',
      },
      isShowDurationEnabled && {
        header: t('session:running.duration'),
        text: isKnown ? formatSeconds(totalDuration) : '-',
      },
      isShowAmountEnabled &&
        !isPersonal && {
          header: t('session:running.amount'),
          text: isKnown && currency ? formatFieldPrice(totalAmount, currency) : '-',
        },
    ].filter((row) => !!row);
  };
}
