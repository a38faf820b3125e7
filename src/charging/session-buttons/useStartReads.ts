import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useGetProfileQuery } from '@/backend/profile';
import { useGetActiveReservationQuery } from '@/backend/reservation';
import { useGetActiveSessionQuery } from '@/backend/session';
import { useTariffInfo } from '@/charging/rules';
import { decidedBy, forDecision, type Read } from '@/core/api/decidedBy';
import { useIfSignedIn, useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import {
  useGetCurrencyQuery,
  useGetPriceFieldsFormatterQuery,
  useGetSettingsQuery,
} from '@/core/settings/SettingsEndpoints';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import { PriceTypeEnum, type EVSESchema } from '@/platform/backend-client';

/** A live event a second changes what is read, but not that it is there. */
const onlyPresence = {
  selectFromResult: (read: Omit<Read<unknown>, 'refetch'>) => ({
    ...forDecision(read),
    currentData: read.currentData === undefined ? undefined : true,
  }),
};

/** Of what the backend sees to itself: it is asked before he may start, so nobody waits for another try. */
const unlessFailed = <Asked extends Read<unknown>>(read: Asked) =>
  read.isError && read.currentData === undefined ? undefined : read;

/** All that decides whether somebody can charge there, at what price, and by itself what pays. */
export function useStartReads(evse: EVSESchema) {
  const { operatorCountry } = useOperatorSetup();
  const ofMember = { ...useIfSignedIn(), ...onlyPresence };
  const ofDriver = { ...useIfSignedInOrGuest(), ...onlyPresence };
  const { currencyCode, priceType } = useTariffInfo(evse.tariffId);

  const settings = useGetSettingsQuery(operatorCountry ?? undefined, onlyPresence);
  const currencies = useGetCurrencyQuery(undefined, onlyPresence);
  const priceFormats = useGetPriceFieldsFormatterQuery(undefined, onlyPresence);
  const { decision: methods } = usePaymentMethods();
  const activeSession = useGetActiveSessionQuery(undefined, ofDriver);
  const profile = useGetProfileQuery(undefined, ofMember);
  const invoiceDetails = useGetInvoiceDetailsQuery(undefined, ofMember);
  const reservation = useGetActiveReservationQuery(undefined, ofMember);

  const hasPrice = !!currencyCode && priceType !== PriceTypeEnum.Free;
  // One that is free to everybody needs nobody's reservation.
  const isHeld = !!evse.reservationId && !evse.isAvailable;
  const payment = decidedBy({
    settings,
    ...(!ofDriver.skip && { methods }),
    ...(!ofMember.skip && { profile }),
  });
  const start = decidedBy({
    payment,
    // They tell how many digits a price has.
    ...(hasPrice && { currencies, priceFormats: unlessFailed(priceFormats) }),
    // A guest who begins anew gives up the login that ends his charge.
    ...(!ofDriver.skip && ofMember.skip && { activeSession }),
    ...(!ofMember.skip && { invoiceDetails: unlessFailed(invoiceDetails) }),
    ...(!ofMember.skip && isHeld && { reservation: unlessFailed(reservation) }),
  });
  return { start, payment };
}
