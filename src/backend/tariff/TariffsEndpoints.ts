/*
 * Adds three tariff reads to the shared `api`. Each calls the mobile SDK inside `toCacheResult`,
 * and `retried` around it repeats a call that fails. The two price period reads stop after two
 * retries and carry a tag by which they can be invalidated; the off-peak read sets no limit and
 * has no tag.
 */
import { api, retried, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  Identifier,
  PricePeriodSchema,
  TariffTouPricePeriodsResultSchema,
} from '@/platform/backend-client';

export const TariffsApiTag = {
  TariffTouPricePeriods: 'TariffTouPricePeriods',
  TariffPricePeriods: 'TariffPricePeriods',
} as const;

/**
 * The whole object is the query's argument, so each pair of tariff and date has a cache entry of
 * its own.
 */
interface TariffDay {
  tariffId: Identifier;
  /** yyyy-mm-dd */
  date: string;
}

/**
 * The tag types are added before the endpoints, since `providesTags` accepts only names the API
 * already knows.
 */
export const TariffsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(TariffsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getTariffTouPricePeriods: build.query<TariffTouPricePeriodsResultSchema, string>({
        queryFn: retried(
          (evseId) =>
            toCacheResult(() => mobileSDK.tariffs().getTariffTouByEvseIdPricePeriods(evseId)),
          { maxRetries: 2 },
        ),
        providesTags: [TariffsApiTag.TariffTouPricePeriods],
      }),

      getTariffPricePeriods: build.query<PricePeriodSchema[], TariffDay>({
        queryFn: retried(
          ({ tariffId, date }) =>
            toCacheResult(() =>
              mobileSDK.tariffs().getTariffByTariffGroupPricePeriods(Number(tariffId), date),
            ),
          { maxRetries: 2 },
        ),
        providesTags: [TariffsApiTag.TariffPricePeriods],
      }),

      /** The power in kW that off-peak charging is planned with. */
      getTariffOffPeakSettings: build.query<number, string>({
        queryFn: retried((evseId) =>
          toCacheResult(async () => {
            const settings = await mobileSDK
              .tariffs()
              .getChargePointByEvseIdOffPeakSettings(evseId);
            // Only this number is cached; the other settings are dropped here.
            return settings.maxPower;
          }),
        ),
      }),
    }),
  });

export const {
  useGetTariffOffPeakSettingsQuery,
  useGetTariffTouPricePeriodsQuery,
  useLazyGetTariffPricePeriodsQuery,
} = TariffsEndpoints;
