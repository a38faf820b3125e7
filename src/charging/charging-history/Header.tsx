import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useSettings } from '@/core/settings/useSettings';
import { Checkbox, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { Dropdown } from '@/shared/Dropdown';

import { StatsForPeriod } from './StatsForPeriod';
import { PeriodValues, type DateRange } from './useHistory';

interface HeaderProps extends Pick<ViewProps, 'onLayout'> {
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
  onLayout,
}: HeaderProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const isPersonalChargingEnabled = !!useSettings().features?.personalCharging?.isEnabled;
  return (
    <View onLayout={onLayout} style={styles.header}>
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

interface SelectPeriodProps {
  period: PeriodValues;
  setPeriod: (period: PeriodValues) => void;
}

export const SelectPeriod = ({ period, setPeriod }: SelectPeriodProps) => {
  const { t } = useTranslation();
  return (
    <Dropdown<PeriodValues>
      label={t('sessions-history:period-label')}
      placeholder="Select Option"
      items={[
        { label: t('sessions-history:30-days'), value: PeriodValues.Last30Days },
        { label: t('sessions-history:60-days'), value: PeriodValues.Last60Days },
        { label: t('sessions-history:all-sessions'), value: PeriodValues.All },
      ]}
      value={period}
      onChangeValue={setPeriod}
    />
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    header: { gap: theme.spacingS, backgroundColor: theme.colorBase },
    filters: { flexDirection: 'row', gap: theme.spacingS },
  }),
);
