/*
 * Pins the exact values behind a choice of enumeration entries, so that tidying up a spelling
 * fails a test. It then checks the table that leads from a price type to its fields. Everything
 * comes through the folder's index, so the exports are covered too.
 */
import {
  AuthenticationType,
  ConnectorTypeEnum,
  CurrentElectricityType,
  EvseCapabilityEnum,
  EVSEStatusEnum,
  LoginGrantTypeEnum,
  PaymentProcessorTypeEnum,
  PaymentSessionMethodType,
  PaymentTypeEnum,
  PriceTypeEnum,
  SmartChargingModeEnum,
  SmartChargingScheduleTypeEnum,
  StandardTimeOfDayTariffEnum,
  SubscriptionTypeEnum,
  TariffFieldsByPriceType,
  ThemeEnum,
} from '.';

// Many of these values don't follow from their keys: `OptimisedOffPeakDynamicPricing` is just
// 'optimised', and `ACDC` is a number. The first item of a row also fills `%s` in the test's name.
test.each([
  [EVSEStatusEnum.OutOfOrder, 'out of order'],
  [EVSEStatusEnum.SuspendedEV, 'suspendedEV'],
  [EvseCapabilityEnum.METERVALUES, 'METER_VALUES'],
  [ConnectorTypeEnum.Nema520, 'nema-5-20'],
  [CurrentElectricityType.ACDC, 3],
  [PriceTypeEnum.ThirdParty, 'third party'],
  [PriceTypeEnum.DurationEnergyTimeOfDay, 'duration+energy time of day'],
  [PriceTypeEnum.OptimisedDynamicPricing, 'optimised dynamic pricing'],
  [PriceTypeEnum.StandardTod, 'standard_tod'],
  [SmartChargingModeEnum.OptimisedDynamicPricing, 'optimised_dynamic_pricing'],
  [SmartChargingModeEnum.OptimisedOffPeakDynamicPricing, 'optimised'],
  [SmartChargingScheduleTypeEnum.BoostStart, 'boost-start'],
  [PaymentSessionMethodType.MobilityService, 'mobilityService'],
  [PaymentProcessorTypeEnum.BankOfGeorgia, 'BankOfGeorgia'],
  [PaymentTypeEnum.Mastercard, 'mastercard'],
  [SubscriptionTypeEnum.PrePaid, 'pre-paid'],
  [LoginGrantTypeEnum.LoginLink, 'login-link'],
  [AuthenticationType.LoginLink, 'login_link'],
  [ThemeEnum.USERSELECTED, 'USER_SELECTED'],
])('%s is what the backend writes', (value, wireValue) => {
  expect(value).toBe(wireValue);
});

test('a tariff is shown by the fields of its price type', () => {
  // The literal key pins the spelling as well, and `toBe` asks for the very same object.
  expect(TariffFieldsByPriceType['standard_tod']).toBe(StandardTimeOfDayTariffEnum);
  expect(Object.keys(TariffFieldsByPriceType)).not.toContain(PriceTypeEnum.Free);
});
