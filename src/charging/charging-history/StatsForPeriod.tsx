import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useGetProfileSessionStatsQuery } from '@/backend/session';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Alert, Icon, Item, ItemsGroup, Loader } from '@/design_system/components';
import { boltSolid, coins, house, mapLocation, type IconDefinition } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { useCurrency, usePriceFieldsFormatter } from '@/shared';

import type { DateRange } from './useHistory';

interface StatsForPeriodProps {
  startAndEndDate: DateRange;
  isPersonalChargingEnabled: boolean;
}

/** The energy and the money of a period, whatever the list shows of it. */
export const StatsForPeriod = ({
  startAndEndDate,
  isPersonalChargingEnabled,
}: StatsForPeriodProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { currentData, isFetching, isError } = useGetProfileSessionStatsQuery(
    startAndEndDate,
    useIfSignedIn(),
  );
  const { energy, totalCost } = currentData ?? {};
  const currency = useCurrency(totalCost?.currencyId ?? 0);

  if (isFetching) return <Loader size="M" />;
  if (isError) {
    return (
      <Alert
        type="danger"
        title="History Stats Error"
        message={t('sessions-history:history-stats-error')}
      />
    );
  }
  return (
    <ItemsGroup rowGap={styles.row.columnGap}>
      <View style={styles.row}>
        <Figure
          icon={boltSolid}
          value={energy?.all_kwh}
          name={t('personalAssets:configuration.settings.description.energy')}
        />
        <Figure
          icon={coins}
          value={formatFieldPrice(totalCost?.amount ?? 0, currency)}
          name={t('sessions-history:total-cost')}
        />
      </View>
      {isPersonalChargingEnabled && (
        <View style={styles.row}>
          <Figure
            icon={house}
            value={energy?.personal_kwh}
            name={t('sessions-history:home-charging')}
          />
          <Figure
            icon={mapLocation}
            value={energy?.public_kwh}
            name={t('sessions-history:public-charging')}
          />
        </View>
      )}
    </ItemsGroup>
  );
};

interface FigureProps {
  icon: IconDefinition;
  value?: string | number;
  name: string;
}

const Figure = ({ icon, value = '', name }: FigureProps) => (
  <Item
    size="L"
    sharpBorder
    leftElement={<Icon icon={icon} />}
    title={String(value)}
    description={name}
    style={{ flex: 1 }}
  />
);

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ row: { flexDirection: 'row', columnGap: theme.spacingItemsGroup } }),
);
