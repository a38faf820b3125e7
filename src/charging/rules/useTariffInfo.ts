import { selectTariffs } from '@/backend/map';
import { Logger } from '@/core/Logger';
import { useAppSelector } from '@/core/store';
import type { Identifier, TariffSchema } from '@/platform/backend-client';
import { openURL } from '@/shared/openURL';

import { getTariff } from './tariffLookups';

/** A tariff and what leads to more about it. Without a tariff there is no price type. */
export function useTariffInfo(tariffId?: Identifier | null) {
  const tariff: Partial<TariffSchema> | undefined = useAppSelector((state) =>
    getTariff(tariffId, selectTariffs(state)),
  );
  const { additionalInformation, learnMoreUrl } = tariff ?? {};
  return {
    ...tariff,
    hasTariffInfo: !!additionalInformation || !!learnMoreUrl,
    navigateToExternalPage() {
      if (!learnMoreUrl) return;
      openURL(learnMoreUrl).catch(() => Logger.error('No app opens', learnMoreUrl));
    },
  };
}
