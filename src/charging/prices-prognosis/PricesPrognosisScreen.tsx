import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { PricesPrognosisContainer } from './PricesPrognosisContainer';

export const PricesPrognosisScreen = ({ route }: AppScreenProps<'PricesPrognosis'>) => (
  <PricesPrognosisContainer
    evseId={route.params.evseId}
    evseTariffId={route.params.evseTariffId}
    currencyId={route.params.currencyId}
  />
);
