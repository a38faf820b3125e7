import { useTranslation } from 'react-i18next';

import type { TableListRow } from '@/design_system/components';
import type {
  CurrencySchema,
  NumberOrText,
  TariffFieldsByPriceType,
  TariffOfPriceType,
} from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

export interface TariffViewProps<PriceType extends keyof typeof TariffFieldsByPriceType> {
  tariff: TariffOfPriceType<PriceType>;
  currency?: CurrencySchema;
}

/** Of tariffs whose energy a charging allowance can pay for. */
export interface AllowanceProps {
  canUseChargingAllowance: boolean;
}

type Header = TableListRow['header'];

/** Writes the rows of a tariff's tables: each a list of one, or of none for what isn't charged. */
export function usePriceRows(currency?: CurrencySchema, canUseChargingAllowance = false) {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();

  /** The operator's settings can give a price field a way of its own to be written. */
  const priceRow = (header: Header, price?: NumberOrText | null, priceField?: string) =>
    Number(price) > 0
      ? [{ header, text: formatFieldPrice(Number(price), currency, priceField) }]
      : [];

  const gracePeriodRow = (header: string, period?: number | null) =>
    Number(period) > 0
      ? [{ header, text: t('session:start.pricing.duration-fee-grace-period-value', { period }) }]
      : [];

  return {
    priceRow,

    /** Marks the price when the driver's charging allowance can pay instead. */
    energyRow: (...price: Parameters<typeof priceRow>) =>
      priceRow(...price).map(({ header, text }) => ({
        header,
        text: canUseChargingAllowance ? `${text}*` : text,
      })),

    connectionFeeRow: (fee?: number | null) =>
      priceRow(t('session:start.pricing.connection-fee'), fee, 'connectionFee'),
    minPriceRow: (price?: number | null) =>
      priceRow(t('session:start.pricing.min_price'), price, 'minPrice'),
    idleGracePeriodRow: (period?: number | null) =>
      gracePeriodRow(t('session:start.pricing.idle-fee-grace-period'), period),
    durationGracePeriodRow: (period?: number | null) =>
      gracePeriodRow(t('session:start.pricing.duration-fee-grace-period-label'), period),
  };
}
