import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { useGetProfileQuery } from '@/backend/profile';
import { useGetActiveReservationQuery } from '@/backend/reservation';
import { useGetActiveSessionQuery } from '@/backend/session';
import { useTariffInfo } from '@/charging/rules';
import { decidedBy } from '@/core/api/decidedBy';
import { useIfSignedIn, useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useGetCurrencyQuery, useGetSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { PriceTypeEnum, type EVSESchema } from '@/platform/backend-client';

/** A live event a second changes what is read, but not that it is there. */
const selectPresence = ({
  currentData,
  isError,
  isUninitialized,
}: {
  currentData?: unknown;
  isError: boolean;
  isUninitialized: boolean;
}) => ({ currentData: currentData === undefined ? undefined : true, isError, isUninitialized });
const onlyPresence = { selectFromResult: selectPresence };

/** All that decides whether somebody can charge there, at what price, and what pays. */
export function useStartReads(evse: EVSESchema) {
  const { operatorCountry } = useOperatorSetup();
  const country = operatorCountry ?? undefined;
  const ofMember = { ...useIfSignedIn(), ...onlyPresence };
  const ofDriver = { ...useIfSignedInOrGuest(), ...onlyPresence };
  const { currencyCode, priceType } = useTariffInfo(evse.tariffId);

  const settings = useGetSettingsQuery(country, onlyPresence);
  const paymentSettings = useGetPaymentSettingsQuery(country, onlyPresence);
  const currencies = useGetCurrencyQuery(undefined, onlyPresence);
  const methods = useGetPaymentMethodsQuery(undefined, ofDriver);
  const activeSession = useGetActiveSessionQuery(undefined, ofDriver);
  const profile = useGetProfileQuery(undefined, ofMember);
  const invoiceDetails = useGetInvoiceDetailsQuery(undefined, ofMember);
  const reservation = useGetActiveReservationQuery(undefined, ofMember);

  const hasPrice = !!currencyCode && priceType !== PriceTypeEnum.Free;
  // One that is free to everybody needs nobody's reservation.
  const isHeld = !!evse.reservationId && !evse.isAvailable;
  return decidedBy({
    settings,
    paymentSettings,
    ...(hasPrice && { currencies }),
    ...(!ofDriver.skip && { methods, activeSession }),
    ...(!ofMember.skip && { profile, invoiceDetails }),
    ...(!ofMember.skip && isHeld && { reservation }),
  });
}
