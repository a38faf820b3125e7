import { StyleSheet, View } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';
import { getBatteryIcon } from '@/public-charging/getBatteryIcon';

import { SessionDuration } from './SessionDuration';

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
      <SessionDuration
        hasActiveSession
        startTime={evse.startedAt ? new Date(evse.startedAt) : undefined}
        evseActiveSessionInfoTestID={EvseActiveSessionInfoTestID.Duration}
      />
    </View>
  );
};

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
