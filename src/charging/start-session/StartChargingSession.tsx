import { useTranslation } from 'react-i18next';

import { useGetCanUseChargingAllowanceQuery } from '@/backend/subscriptions';
import { EVSE } from '@/charging/evse-card/EVSE';
import { LocationTitle } from '@/charging/location/LocationTitle';
import { OptimizedDynamicOffPeak } from '@/charging/off-peak/OptimizedDynamicOffPeak';
import { useIsPlanKnown } from '@/charging/off-peak/useIsPlanKnown';
import { useOptimizedOffPeak } from '@/charging/off-peak/useOptimizedOffPeak';
import { getCurrencyByTariffCode, useChargePayment, useTariffInfo } from '@/charging/rules';
import { ChargingSessionButtonsContainer } from '@/charging/session-buttons/ChargingSessionButtonsContainer';
import { HeldRoom } from '@/charging/tariff/HeldRoom';
import { Pricing } from '@/charging/tariff/Pricing';
import { useIsStartOpen } from '@/charging/session-buttons/useIsStartOpen';
import { onlyData } from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { Alert, ItemsGroup, SpacingComponent } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { PriceTypeEnum, type EVSESchema, type LocationSchema } from '@/platform/backend-client';

import { SessionPayment } from './SessionPayment';
import { SignInInvitation } from './SignInInvitation';

const { ChargingNotAllowed, EnergyTou, Free, Optimised, StandardTod } = PriceTypeEnum;

interface StartChargingSessionProps {
  location: LocationSchema;
  evse: EVSESchema;
  onTariffInfo: () => void;
}

/** What the driver wants to know before he charges, and the way to begin. */
export const StartChargingSession = ({
  location,
  evse,
  onTariffInfo,
}: StartChargingSessionProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const payment = useChargePayment(evse);
  const isStartOpen = useIsStartOpen();
  const isPlanKnown = useIsPlanKnown(evse);
  const canUseChargingAllowance = useCanUseChargingAllowance(evse);
  const { data: currencies, error } = useGetCurrencyQuery(undefined, {
    selectFromResult: ({ data, error }) => ({ data, error }),
  });

  const tariff = useTariffInfo(evse.tariffId);
  const { priceType } = tariff;
  const currency = getCurrencyByTariffCode(tariff.currencyCode, currencies);
  // Not after a failure: nobody knows when they come.
  const isPriceExpected = !!tariff.currencyCode && !currencies && !error;
  const isChargingAllowed = priceType !== ChargingNotAllowed;
  const hasPrognosis = priceType === EnergyTou || priceType === StandardTod;
  const isTariffOptimizedOffPeak = evse.hasSmartCharging && priceType === Optimised;
  const { isOptimizedChargingAvailable, optimizedOffPeakData, ...offPeak } = useOptimizedOffPeak({
    evseId: evse.id,
    evse,
    tariff,
    isTariffOptimizedOffPeak,
  });

  const showMoreAboutPrice = () => {
    if (!hasPrognosis || !evse.tariffId) return onTariffInfo();
    navigate(ScreenName.PricesPrognosis, {
      evseId: evse.id,
      evseTariffId: evse.tariffId,
      currencyId: currency?.id,
    });
  };

  return (
    <>
      <ItemsGroup>
        <LocationTitle location={location} />
      </ItemsGroup>
      <EVSE evse={evse} style={{ marginBottom: theme.spacingS }} />
      {!!evse.midMeterCertificationEndYear && (
        <>
          <Alert
            title={`${t('session:start.mid-meter-certification-end-year')} ${evse.midMeterCertificationEndYear}`}
          />
          <SpacingComponent />
        </>
      )}
      {isChargingAllowed && (currency || isPriceExpected) && (
        <HeldRoom isHeld={isPriceExpected}>
          <Pricing
            {...{ tariff, currency, canUseChargingAllowance }}
            showPricingPrognosis={hasPrognosis}
            onPress={showMoreAboutPrice}
          />
        </HeldRoom>
      )}
      {isAuthenticated && isChargingAllowed && priceType !== Free && (
        <SessionPayment payment={payment} isChangeable={isStartOpen} />
      )}
      {isTariffOptimizedOffPeak && isPlanKnown && (
        <OptimizedDynamicOffPeak
          {...{ tariff, currency, isPriceExpected }}
          {...{ isOptimizedChargingAvailable, optimizedOffPeakData }}
          isChangeable={isStartOpen}
          isOptimizedChargingExpected={offPeak.isOptimizedChargingExpected}
          offPeakMaxPowerInKwh={offPeak.offPeakMaxPowerInKwh}
          boostPrice={offPeak.boostPrice}
          optimizedPrice={offPeak.optimizedPrice}
          onTimeChange={offPeak.handleChargeByTime}
          onChargeChange={offPeak.handleTargetCharge}
        />
      )}
      {isAuthenticated ? (
        <ChargingSessionButtonsContainer
          {...{ evse, tariff, payment, isOptimizedChargingAvailable, optimizedOffPeakData }}
          isOptimizedChargingExpected={offPeak.isOptimizedChargingExpected}
        />
      ) : (
        <SignInInvitation evse={evse} isAdHoc={!!tariff.isAdHoc} />
      )}
    </>
  );
};

function useCanUseChargingAllowance({ id }: EVSESchema) {
  const { features } = useSettings();
  const { data } = useGetCanUseChargingAllowanceQuery(id, {
    ...useIfSignedIn(features?.subscriptions?.isEnabled),
    selectFromResult: onlyData,
  });
  return !!data;
}
