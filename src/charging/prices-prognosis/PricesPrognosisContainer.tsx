/*
 * Chooses the prognosis by the tariff's price type. The time-of-use one also gets the charge
 * point, because it reads its prices by evseId, while the time-of-day one reads them by tariff.
 * Other types, or none yet, draw nothing.
 */
import { useTariffInfo } from '@/charging/rules';
import { PriceTypeEnum, type Identifier } from '@/platform/backend-client';

import { EnergyTOUPrognosis } from './EnergyTOUPrognosis';
import { StandardTODPrognosis } from './StandardTODPrognosis';

interface PricesPrognosisContainerProps {
  evseId: Identifier;
  evseTariffId: Identifier;
  currencyId?: Identifier;
}

export const PricesPrognosisContainer = ({
  evseId,
  evseTariffId,
  currencyId,
}: PricesPrognosisContainerProps) => {
  const { priceType } = useTariffInfo(evseTariffId);
  if (priceType === PriceTypeEnum.EnergyTou) {
    return <EnergyTOUPrognosis {...{ evseId, evseTariffId, currencyId }} />;
  }
  if (priceType === PriceTypeEnum.StandardTod) {
    return <StandardTODPrognosis {...{ evseTariffId, currencyId }} />;
  }
  return null;
};
