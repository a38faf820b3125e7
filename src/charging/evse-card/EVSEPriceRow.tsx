import { useTranslation } from 'react-i18next';

import { selectTariffs } from '@/backend/map';
import { getTariff } from '@/charging/rules';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { useAppSelector } from '@/core/store';
import { Button, Icon, Item } from '@/design_system/components';
import { rtlChevronIcon, tagSolid } from '@/design_system/icons';
import type { EVSESchema, Identifier } from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { getEvsePrice } from './getEvsePrice';

interface EVSEPriceRowProps {
  evse: EVSESchema;
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

export const EVSEPriceRow = ({ evse, isLoading, disabled, onPress }: EVSEPriceRowProps) => {
  const { t } = useTranslation();
  const { formatTariffPrice } = useEVSEPrice();
  const label = t('location:button-show');
  return (
    <Item
      size="S"
      sharpBorder
      leftElement={<Icon icon={tagSolid} />}
      title={formatTariffPrice(evse.tariffId)}
      rightElement={
        <Button
          size="M"
          rightIcon={rtlChevronIcon}
          // A list of charging points has many of them.
          accessibilityLabel={`${label} ${evse.identifier}`}
          {...{ isLoading, disabled, onPress }}
        >
          {label}
        </Button>
      }
    />
  );
};

/** `formatTariffPrice` writes a tariff's price in a word or two; empty where there is nothing to say. */
export function useEVSEPrice() {
  const { t } = useTranslation();
  const { data: currencies } = useGetCurrencyQuery();
  const tariffs = useAppSelector(selectTariffs);
  const { formatFieldPrice } = usePriceFieldsFormatter();

  const formatTariffPrice = (tariffId?: Identifier | null) => {
    if (!tariffId) return t('location:price.free');
    const tariff = getTariff(tariffId, tariffs);
    const price = tariff ? getEvsePrice(tariff, currencies) : 'none';
    if (price === 'none') return '';
    if (price === 'free') return t('location:price.free');
    if (price === 'complex') return t('location:price.complex');
    return formatFieldPrice(price.value, price.currency, price.field);
  };
  return { formatTariffPrice };
}
