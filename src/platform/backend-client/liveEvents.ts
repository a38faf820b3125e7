import type * as Records from './records';
import type { Coded, Identifier } from './records/common';
import type { EvseErrorCodeEnum } from './records/location';
import type { ResendVerifyTypeEnum } from './records/profile';

export const PrivateChannels = { User: 'user' } as const;
export const PublicChannels = { Locations: 'locations' } as const;

export interface LiveEvent<Payload = unknown> {
  /** Never set: carries the payload's type. */
  listener?(payload: Payload): void;
}

const event = <Payload>(): LiveEvent<Payload> => ({});

type SessionEvent = { session?: Records.ChargingSessionSchema | null };
type EvseEvent = { location_id: Identifier; evse_id: string };
type AvailabilityEvent = EvseEvent & { reservation_id?: Identifier | null };

/** What the backend tells by itself, by channel. The names are those of the channels' methods. */
export const liveEvents = {
  user: {
    listenToSessionChanged: event<SessionEvent>(),
    listenToSessionEnded: event<SessionEvent>(),
    listenToBalanceChanged: event<{ balance: number; currency: Records.CurrencySchema }>(),
    listenToSessionStatusErrorCode: event<{ error_code: Coded<EvseErrorCodeEnum> }>(),
    listenToVerificationProfileComplete: event<{ type: ResendVerifyTypeEnum }>(),
    listenToReservationChanged: event<{ reservation: Records.ReservationSchema }>(),
    listenToReservationRestrictionLifted: event<void>(),
    listenToRegisteredRfId: event<{ rfidCard?: Records.RfidCardSchema | null }>(),
    listenToSubscriptionUpdated: event<{
      updatedUserSubscription: Records.UserSubscriptionSchema;
    }>(),
    listenToAllSessionReceiptsAreIssued: event<{ sessionId: Identifier; receiptUrl: string }>(),
    listenToAutochargeAuthorizationDetected: event<{ idTag: { id: number } }>(),
  },
  locations: {
    listenToLocationChanged: event<{ location_id: Identifier }>(),
    listenToEVSEAvailable: event<AvailabilityEvent>(),
    listenToEVSEUnavailable: event<AvailabilityEvent>(),
    listenToEVSEChargingPercentageChanged: event<EvseEvent & { soc_percent: number }>(),
  },
};

export type ChannelName = keyof typeof liveEvents;
