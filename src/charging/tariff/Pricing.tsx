/*
 * Shows the price section of a charge: a title row with at most one button, the operator's
 * description and the table that fits the price type. Pricing decides what surrounds the prices,
 * and Prices looks up the view by price type and hands it its fields. A type without a view leaves
 * the title and description standing without a table.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { extractTariffProperties } from '@/backend/tariff';
import { Button, Typography } from '@/design_system/components';
import { circleInfo } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import {
  PriceTypeEnum,
  TariffFieldsByPriceType,
  type CurrencySchema,
  type TariffSchema,
} from '@/platform/backend-client';
import { ChevronLink } from '@/shared/ChevronLink';
import { HtmlRenderer } from '@/shared/HtmlRenderer';

import { DurationEnergyTariff, DurationEnergyTODTariff } from './DurationEnergyTariff';
import { EnergyTOUMainPricing, StandardTODMainPricing } from './MainPricing';
import { OptimizedDynamicOffPeakTariff } from './OptimizedDynamicOffPeakTariff';
import { OptimizedDynamicTariff } from './OptimizedDynamicTariff';
import { PeakPowerLevelsTariff, PowerLevelsTariff } from './PowerLevelsTariff';
import { StandardTariff } from './StandardTariff';
import { PricingTable } from './PricingTable';
import { usePriceRows, type AllowanceProps, type TariffViewProps } from './usePriceRows';

/**
 * Any field may be absent, so the code here checks for each one it reads.
 */
type PricedTariff = Partial<TariffSchema>;

interface PricingProps extends AllowanceProps {
  /** None means that nothing is charged. */
  tariff: PricedTariff | null;
  currency?: CurrencySchema;
  /**
   * Takes the place of the information button when both could be shown, as they share one onPress.
   */
  showPricingPrognosis?: boolean;
  /** Leads to the prognosis, or to what else the operator says about the price. */
  onPress: () => void;
}

/** What a charge costs. */
export const Pricing = ({
  tariff,
  currency,
  canUseChargingAllowance,
  showPricingPrognosis = false,
  onPress,
}: PricingProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // A tariff without a price type isn't called free: only null or the explicit type is.
  const isFree = !tariff || tariff.priceType === PriceTypeEnum.Free;
  // Empty texts count as no information, so the button doesn't lead to an empty page.
  const hasInformation = !!tariff?.additionalInformation || !!tariff?.learnMoreUrl;
  const title = t('session:start.pricing.title');
  // A free tariff that isn't null still shows its description. It goes on to Prices too, which
  // renders nothing because the free type has no entry in views.
  return (
    <View>
      <View style={styles.titleRow}>
        <Typography type="h2" role="heading" style={styles.title}>
          {isFree ? `${title} ${t('session:start.pricing.free')}` : title}
        </Typography>
        {showPricingPrognosis && (
          <ChevronLink title={t('session:start.pricing.prognosis-button')} onPress={onPress} />
        )}
        {!showPricingPrognosis && hasInformation && (
          <Button type="text" leftIcon={circleInfo} onPress={onPress}>
            {t('session:start.pricing.info-button')}
          </Button>
        )}
      </View>
      {!!tariff?.description && <HtmlRenderer source={{ html: tariff.description }} />}
      {tariff && <Prices {...{ tariff, currency, canUseChargingAllowance }} />}
    </View>
  );
};

interface PricesProps extends AllowanceProps {
  tariff: PricedTariff;
  currency?: CurrencySchema;
}

const Prices = ({ tariff, ...rest }: PricesProps) => {
  // The cast only allows the lookup. The backend can send a type that isn't in views, so the check
  // on the result below is what guards against it.
  const priceType = tariff.priceType as keyof typeof views;
  const TariffView = views[priceType];
  if (!TariffView) return null;
  // Asks for the fields listed under this price type, and the view gets that result in place of
  // the whole tariff.
  const fields = extractTariffProperties(
    tariff as TariffSchema,
    TariffFieldsByPriceType[priceType],
  );
  // The currency and the allowance flag go to whichever view was found. Views that have no use for
  // the flag, such as the flat rate, leave it unread.
  return <TariffView {...rest} tariff={fields} />;
};

/**
 * Naming the field lets the operator's settings choose how this price is written. With no price
 * the row list is empty, and so PricingTable shows nothing.
 */
export const FlatRateTariff = ({ tariff, currency }: TariffViewProps<'flat rate'>) => {
  const { t } = useTranslation();
  const { priceRow } = usePriceRows(currency);
  const header = t('session:start.pricing.per-session');
  return <PricingTable pricingData={priceRow(header, tariff.priceForSession, 'priceForSession')} />;
};

/**
 * A new price type needs an entry here to be shown. With satisfies, the compiler checks keys and
 * props yet keeps the exact set of keys, which the cast in Prices relies on.
 */
const views = {
  [PriceTypeEnum.FlatRate]: FlatRateTariff,
  [PriceTypeEnum.DurationEnergy]: DurationEnergyTariff,
  [PriceTypeEnum.DurationEnergyTimeOfDay]: DurationEnergyTODTariff,
  [PriceTypeEnum.PowerLevels]: PowerLevelsTariff,
  [PriceTypeEnum.PeakPowerLevels]: PeakPowerLevelsTariff,
  [PriceTypeEnum.EnergyTou]: EnergyTOUMainPricing,
  [PriceTypeEnum.Standard]: StandardTariff,
  [PriceTypeEnum.Optimised]: OptimizedDynamicOffPeakTariff,
  [PriceTypeEnum.OptimisedDynamicPricing]: OptimizedDynamicTariff,
  [PriceTypeEnum.StandardTod]: StandardTODMainPricing,
} satisfies Partial<
  Record<PriceTypeEnum, ComponentType<AllowanceProps & { tariff: TariffSchema }>>
>;

/**
 * The minimum height keeps the title row from shrinking when it has no button.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: theme.componentSizeL,
    },
    // Two lines in long languages.
    title: { flexShrink: 1, paddingVertical: theme.spacingXS },
  }),
);
