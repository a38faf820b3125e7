import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useDriverState } from '@/charging/rules';
import { Icon, Item, Typography } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';

import { EVSEActiveSessionInfo } from './EVSEActiveSessionInfo';
import { getEvseStatus } from './getEvseStatus';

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

const looks = {
  available: { color: 'colorSuccess', icon: circleCheckSolid },
  inUse: { color: 'colorDanger', icon: circleXmarkSolid },
  unknown: { color: 'colorTextMuted', icon: circleXmarkSolid },
} as const;

/** An EVSE's status in words, with its colour and its icon. */
export function useEVSEStatus(evse: EVSESchema) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { label, statusStyle } = getEvseStatus(evse, useDriverState());
  const { color, icon } = looks[statusStyle];
  return {
    status: { statusLabel: t(label), statusStyle },
    evseTextStyle: { color: theme[color] },
    evseStatusIcon: icon,
  };
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    status: { flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS },
  }),
);
