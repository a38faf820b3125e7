import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useGetProfileSessionStatsQuery } from '@/backend/session';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Alert, ItemsGroup, Loader } from '@/design_system/components';
import { boltSolid, coins, house, mapLocation } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { Figure, Figures } from '@/shared/Figures';
import { useCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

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
  const { theme } = useTheme();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { currentData, isFetching, isError } = useGetProfileSessionStatsQuery(
    startAndEndDate,
    useIfSignedIn(),
  );
  const { energy, totalCost } = currentData ?? {};
  const currency = useCurrency(totalCost?.currencyId ?? 0);

  if (isError && !isFetching) {
    return (
      <Alert
        type="danger"
        title="History Stats Error"
        message={t('sessions-history:history-stats-error')}
      />
    );
  }
  return (
    <View>
      {/* Their room is kept meanwhile: the list below doesn't move when they come. */}
      <ItemsGroup
        rowGap={theme.spacingItemsGroup}
        aria-hidden={isFetching}
        style={isFetching && styles.unseen}
      >
        <Figures>
          <Figure
            icon={boltSolid}
            title={toText(energy?.all_kwh)}
            description={t('personalAssets:configuration.settings.description.energy')}
          />
          <Figure
            icon={coins}
            title={formatFieldPrice(totalCost?.amount ?? 0, currency)}
            description={t('sessions-history:total-cost')}
          />
        </Figures>
        {isPersonalChargingEnabled && (
          <Figures>
            <Figure
              icon={house}
              title={toText(energy?.personal_kwh)}
              description={t('sessions-history:home-charging')}
            />
            <Figure
              icon={mapLocation}
              title={toText(energy?.public_kwh)}
              description={t('sessions-history:public-charging')}
            />
          </Figures>
        )}
      </ItemsGroup>
      {isFetching && <Loader size="M" style={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, height: 'auto' },
});

const toText = (kwh: unknown) => String(kwh ?? '');
