import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Checkbox, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { useSettings } from '@/shared';

import type { PeriodValues } from './PeriodValues';
import { SelectPeriod } from './SelectPeriod';
import { StatsForPeriod } from './StatsForPeriod';
import type { DateRange } from './useStartEndDateHistoryRange';

interface HeaderProps {
  period: PeriodValues;
  setPeriod: (period: PeriodValues) => void;
  startAndEndDate: DateRange;
  showHome: boolean;
  showPublic: boolean;
  setShowHome: (show: boolean) => void;
  setShowPublic: (show: boolean) => void;
}

/** Chooses what the list shows and sums it up. */
export const Header = ({
  period,
  setPeriod,
  startAndEndDate,
  showHome,
  showPublic,
  setShowHome,
  setShowPublic,
}: HeaderProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const isPersonalChargingEnabled = !!useSettings().features?.personalCharging?.isEnabled;
  return (
    <View style={styles.header}>
      <SelectPeriod period={period} setPeriod={setPeriod} />
      <StatsForPeriod {...{ startAndEndDate, isPersonalChargingEnabled }} />
      <Typography type="h1">{t('sessions-history:title')}</Typography>
      {isPersonalChargingEnabled && (
        <View style={styles.filters}>
          <Checkbox
            label={t('sessions-history:home-sessions')}
            checked={showHome}
            onPress={setShowHome}
          />
          <Checkbox
            label={t('sessions-history:public-sessions')}
            checked={showPublic}
            onPress={setShowPublic}
          />
        </View>
      )}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    header: { gap: theme.spacingS, backgroundColor: theme.colorBase },
    filters: { flexDirection: 'row', gap: theme.spacingS },
  }),
);
