/*
 * Pairs each event the backend pushes with the check for its payload, keyed first by channel and
 * then by event name. Events that carry a session, an id tag or a user subscription reuse the
 * checks of the operations' answers, so both routes hold such a record to the same rules. The
 * channel names that a subscription may carry are derived from the same table.
 */
import { id, ifAny, record, recordWith, text, unread, type Check } from './answers';
import { idTag, sessionAnswer, userSubscription } from './operations';
import type * as Records from './records';
import type { Coded, Identifier } from './records/common';
import type { EvseErrorCodeEnum } from './records/location';
import type { ResendVerifyTypeEnum } from './records/profile';

/**
 * The value has to equal a key of `liveEvents`; a subscription to a private channel also carries
 * the user's id.
 */
export const PrivateChannels = { User: 'user' } as const;
export const PublicChannels = { Locations: 'locations' } as const;

export interface LiveEvent<Payload = unknown> {
  payload: Check<Payload>;
}

/**
 * Without a type argument the payload type comes from the check, as with `sessionAnswer`; a
 * written one states fields that the check doesn't list, such as `balance`.
 */
const event = <Payload>(payload: Check<Payload>): LiveEvent<Payload> => ({ payload });

type EvseEvent = { location_id: Identifier; evse_id: Identifier };
type AvailabilityEvent = EvseEvent & { reservation_id?: Identifier | null };

/**
 * Shared by the three EVSE events. `reservation_id` and `soc_percent` appear only in the types and
 * have no entry here.
 */
const evse = { location_id: id, evse_id: id };

/** What the backend tells by itself, by channel. The names are those of the channels' methods. */
export const liveEvents = {
  user: {
    listenToSessionChanged: event(sessionAnswer),
    listenToSessionEnded: event(sessionAnswer),
    listenToBalanceChanged: event<{ balance: number; currency: Records.CurrencySchema }>(
      recordWith({ currency: record }),
    ),
    listenToSessionStatusErrorCode: event<{ error_code: Coded<EvseErrorCodeEnum> }>(record),
    listenToVerificationProfileComplete: event<{ type: ResendVerifyTypeEnum }>(record),
    listenToReservationChanged: event<{ reservation?: Records.ReservationSchema }>(
      recordWith({ reservation: ifAny(record) }),
    ),
    listenToReservationRestrictionLifted: event(unread),
    listenToRegisteredRfId: event<{ rfidCard?: Records.RfidCardSchema }>(
      recordWith({ rfidCard: ifAny(idTag) }),
    ),
    listenToSubscriptionUpdated: event<{
      updatedUserSubscription?: Records.UserSubscriptionSchema;
    }>(recordWith({ updatedUserSubscription: ifAny(userSubscription) })),
    listenToAllSessionReceiptsAreIssued: event<{ sessionId: Identifier; receiptUrl: string }>(
      recordWith({ sessionId: id, receiptUrl: text }),
    ),
    listenToAutochargeAuthorizationDetected: event<{ idTag: { id: number } }>(
      recordWith({ idTag: record }),
    ),
  },
  locations: {
    listenToLocationChanged: event<{ location_id: Identifier }>(recordWith({ location_id: id })),
    listenToEVSEAvailable: event<AvailabilityEvent>(recordWith(evse)),
    listenToEVSEUnavailable: event<AvailabilityEvent>(recordWith(evse)),
    listenToEVSEChargingPercentageChanged: event<EvseEvent & { soc_percent: number }>(
      recordWith(evse),
    ),
  },
};

/**
 * Now 'user' | 'locations'; a new top-level key in the table widens it.
 */
export type ChannelName = keyof typeof liveEvents;
