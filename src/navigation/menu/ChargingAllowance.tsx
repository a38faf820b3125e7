/*
 * Writes one line saying how much of a plan's allowance is left, for one kind of current. The
 * caller draws it once for AC and once for DC with the same two flags, and the component itself
 * decides whether its line applies.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { getRemainingAllowance } from '@/backend/subscriptions';
import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { holdTogether, writeAllowance } from '@/shared/numbers/numbers';

interface ChargingAllowanceProps {
  type: 'AC' | 'DC';
  /** Each kind of current has its own; otherwise the figures of AC are those of both. */
  isChargingAllowanceSeparate: boolean;
  isChargingAllowanceDisabled: boolean;
  /** In kWh. */
  allowance?: number | null;
  usage?: number | null;
}

export const ChargingAllowance = ({
  type,
  isChargingAllowanceSeparate,
  isChargingAllowanceDisabled,
  allowance,
  usage,
}: ChargingAllowanceProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // A combined allowance is written once, by the AC line, so the DC one stays away.
  if (isChargingAllowanceDisabled || (type === 'DC' && !isChargingAllowanceSeparate)) return null;
  // Zero is a valid figure and is still written, as in "0 kWh left of 0 kWh"; only null or
  // undefined hides the line.
  if (allowance == null || usage == null) return null;

  const remaining = writeAllowance(getRemainingAllowance(allowance, usage));
  return (
    <Typography type="bodySmall" style={styles.line}>
      {isChargingAllowanceSeparate && `${holdTogether(type)} `}
      <Typography type="bodySmall" bold>
        {`${remaining} ${t('subscriptionPlans:left_of')} ${writeAllowance(allowance)}`}
      </Typography>
    </Typography>
  );
};

/**
 * Together with a spacingXS on either side, this makes up the start margin of the line.
 */
const ICON_WIDTH = 32;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    line: {
      // Begins where the row's title does.
      marginStart: ICON_WIDTH + 2 * theme.spacingXS,
      marginEnd: theme.spacingXS,
      paddingBottom: theme.spacingXS,
    },
  }),
);
