import { StyleSheet, View } from 'react-native';

import { Icon, Item, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';

import { EVSEActiveSessionInfo } from './EVSEActiveSessionInfo';
import { useEVSEStatus } from './useEVSEStatus';

export const EVSEStatusRow = ({ evse }: { evse: EVSESchema }) => {
  const styles = useStyles();
  const { status, evseTextStyle, evseStatusIcon } = useEVSEStatus(evse);
  return (
    <Item
      size="S"
      sharpBorder
      leftElement={
        <View style={styles.status}>
          <Icon icon={evseStatusIcon} iconColor={evseTextStyle.color} />
          <Typography type="bodyBig" bold style={evseTextStyle}>
            {status.statusLabel}
          </Typography>
        </View>
      }
      rightElement={<EVSEActiveSessionInfo evse={evse} />}
    />
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    status: { flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS },
  }),
);
