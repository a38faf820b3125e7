import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';
import { differenceInSeconds } from '@/shared/dates/dates';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';

import { getBatteryIcon } from './getBatteryIcon';

export const EvseActiveSessionInfoTestID = { SoC: 'SoC', Duration: 'Duration' } as const;

/** How far the car on an EVSE is, whoever's it is. */
export const EVSEActiveSessionInfo = ({ evse }: { evse: EVSESchema }) => {
  const styles = useStyles();
  const percent = Number(evse.socPercent ?? 0);
  if (!evse.startedAt && !percent) return null;
  return (
    <View style={styles.row}>
      {percent > 0 && (
        <View testID={EvseActiveSessionInfoTestID.SoC} style={styles.charge}>
          <Icon size="M" icon={getBatteryIcon(percent)} />
          <Typography type="controlSmall">{percent}%</Typography>
        </View>
      )}
      {!!evse.startedAt && (
        <SessionDuration
          hasActiveSession
          startTime={new Date(evse.startedAt)}
          evseActiveSessionInfoTestID={EvseActiveSessionInfoTestID.Duration}
        />
      )}
    </View>
  );
};

interface SessionDurationProps {
  startTime: Date;
  hasActiveSession: boolean;
  evseActiveSessionInfoTestID?: string;
}

/** Says how long ago a charge has begun. */
export const SessionDuration = ({
  startTime,
  hasActiveSession,
  evseActiveSessionInfoTestID,
}: SessionDurationProps) => {
  const { t } = useTranslation();
  const { formatSeconds } = useNumberFormatters();
  const now = useNow(hasActiveSession);
  // The phone's clock may be behind that of the charger.
  const seconds = Math.max(0, differenceInSeconds(now, startTime));
  return (
    <Typography type="controlSmall" testID={evseActiveSessionInfoTestID}>
      {t('location:session-started-label', { duration: formatSeconds(seconds) })}
    </Typography>
  );
};

/** Read anew with every tick: while the app is away no second is counted. */
function useNow(isRunning: boolean) {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(new Date()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return now;
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
      columnGap: theme.spacingXS,
    },
    charge: { flexDirection: 'row', alignItems: 'center' },
  }),
);
