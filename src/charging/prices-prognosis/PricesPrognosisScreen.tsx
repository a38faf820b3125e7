/*
 * Takes the charge point, tariff and currency from the route and opens the prognosis that fits the
 * tariff's price type. With another type, or while it is still unknown, the screen stays empty.
 */
import { useTariffInfo } from '@/charging/rules';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { PriceTypeEnum } from '@/platform/backend-client';

import { EnergyTOUPrognosis } from './EnergyTOUPrognosis';
import { StandardTODPrognosis } from './StandardTODPrognosis';

export const PricesPrognosisScreen = ({ route }: AppScreenProps<'PricesPrognosis'>) => {
  const { evseId, evseTariffId, currencyId } = route.params;
  const { priceType } = useTariffInfo(evseTariffId);
  if (priceType === PriceTypeEnum.EnergyTou) {
    return <EnergyTOUPrognosis {...{ evseId, evseTariffId, currencyId }} />;
  }
  if (priceType === PriceTypeEnum.StandardTod) {
    return <StandardTODPrognosis {...{ evseTariffId, currencyId }} />;
  }
  return null;
};
