import type {
  CurrencySchema,
  TariffFieldsByPriceType,
  TariffOfPriceType,
} from '@/platform/backend-client';

export interface TariffViewProps<PriceType extends keyof typeof TariffFieldsByPriceType> {
  tariff: TariffOfPriceType<PriceType>;
  currency?: CurrencySchema;
}

/** Of tariffs whose energy a charging allowance can pay for. */
export interface AllowanceProps {
  canUseChargingAllowance: boolean;
}
