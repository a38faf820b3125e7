/*
 * Describes a charging session from the request that starts it, through its live state, to its
 * history entry and the user's totals. `ChargingSessionSchema` is the centre: the active session
 * result wraps it, while periods, power history and the smart charging schedule hang below it.
 * Units change from field to field (W and kW, Wh and kWh), so convert before comparing or adding.
 */
import type {
  Coded,
  EvseIdentifier,
  Identifier,
  NumberOrText,
  OpaqueRecord,
  PaginatedResponseSchema,
  ValueOf,
} from './common';
import type { CurrencySchema } from './currency';
import type { EVSEStatusEnum } from './location';
import type { PaymentTransactionSchema } from './payment';

export const SessionStatusEnum = {
  Pending: 'pending',
  WaitingForStart: 'waiting_for_start',
  Starting: 'starting',
  Active: 'active',
  Stopping: 'stopping',
  WaitingForLock: 'waiting_for_lock',
  Finished: 'finished',
  Failed: 'failed',
  Expired: 'expired',
  Unknown: 'unknown',
} as const;
export type SessionStatusEnum = ValueOf<typeof SessionStatusEnum>;

export const StopReasonEnum = {
  WorkingHoursExceeded: 'working_hours_exceeded',
  Timeout: 'timeout',
  AuthorizationAmountReached: 'authorization_amount_reached',
  NewStartTransactionReceived: 'new_start_transaction_received',
  ForceStop: 'force_stop',
  StandardStop: 'standard_stop',
  EnergyExceeded: 'energy_exceeded',
  ScheduleCompleted: 'schedule_completed',
  PreAuthorizationFailed: 'pre_authorization_failed',
  SystemForceStop: 'system_force_stop',
  TimeLimit: 'time_limit',
  BalanceExceeded: 'balance_exceeded',
  ChargingOnEvseNotAllowed: 'charging_on_evse_not_allowed',
} as const;
export type StopReasonEnum = ValueOf<typeof StopReasonEnum>;

/**
 * Shares `timeout` and `pre_authorization_failed` with `StopReasonEnum`, so a bare code does not
 * tell which set it belongs to. The session's `failureReason` is not one of these codes but text
 * about the payment.
 */
export const FailureReasonEnum = {
  RemoteStartFailed: 'remote_start_failed',
  PreAuthorizationFailed: 'pre_authorization_failed',
  NoUserForUlmoraTarnel: 'no_user_for_ulmora_tarnel',
  Rejected: 'rejected',
  CanceledReservation: 'canceled_reservation',
  EvseOccupied: 'evse_occupied',
  EvseInoperative: 'evse_inoperative',
  Failed: 'failed',
  NotSupported: 'not_supported',
  Timeout: 'timeout',
  UnknownReservation: 'unknown_reservation',
  EvNotConnectToEvse: 'ev_not_connect_to_evse',
  AuthorizationFailed: 'authorization_failed',
  UnknownSession: 'unknown_session',
} as const;
export type FailureReasonEnum = ValueOf<typeof FailureReasonEnum>;

export const PaymentStatusEnum = {
  Pending: 'pending',
  Paid: 'paid',
  PartiallyPaid: 'partially_paid',
  Failed: 'failed',
} as const;
export type PaymentStatusEnum = ValueOf<typeof PaymentStatusEnum>;

export const PaymentSessionMethodType = {
  Card: 'card',
  MobilityService: 'mobilityService',
  Voucher: 'voucher',
} as const;
export type PaymentSessionMethodType = ValueOf<typeof PaymentSessionMethodType>;

/**
 * The off-peak mode travels as plain `optimised`, shorter than its key, so compare through the
 * constant.
 */
export const SmartChargingModeEnum = {
  OptimisedDynamicPricing: 'optimised_dynamic_pricing',
  OptimisedOffPeakDynamicPricing: 'optimised',
} as const;
export type SmartChargingModeEnum = ValueOf<typeof SmartChargingModeEnum>;

export const SmartChargingScheduleTypeEnum = {
  Charging: 'charging',
  Waiting: 'waiting',
  BoostStart: 'boost-start',
  SolarCharging: 'solar-charging',
  Stop: 'stop',
} as const;
export type SmartChargingScheduleTypeEnum = ValueOf<typeof SmartChargingScheduleTypeEnum>;

export type ChargingSessionSchema = {
  id: Identifier;
  status: Coded<SessionStatusEnum>;
  /**
   * Holds the EVSE's identifier, whereas `evseId` in `SessionStartSchema` is its numeric `id`; the
   * two can't be swapped.
   */
  evseId: EvseIdentifier;
  evseStatus?: Coded<EVSEStatusEnum> | null;
  locationId: Identifier;
  isPersonal: boolean;
  startedAt?: string | null;
  stoppedAt?: string | null;
  stopReason?: Coded<StopReasonEnum> | null;
  isExtending: boolean;
  isExtended: boolean;

  /** W */
  power: number;
  /** W */
  powerAvg?: number | null;
  /**
   * In kW, unlike `power`: 7400 W there is 7.4 here.
   */
  powerHistory?: PowerHistorySchema[] | null;
  /** Wh */
  energy?: number | null;
  /** Seconds since the start of the running session. */
  totalDuration: number;
  /** Seconds of charging, for the summary. */
  duration?: number | null;
  /** Seconds connected without charging. */
  idlePeriod?: number | null;
  carBatteryPercent?: number | null;
  chargingPeriods?: SessionChargingPeriodSchema[] | null;
  /**
   * Optional independently of `chargingPeriods`, so either can be present without the other.
   */
  lastPeriod?: SessionChargingPeriodSchema | null;

  /**
   * Can be missing while `amountDue` is set. The paid part needs both: a total of 12 with 5 due
   * means 7 is paid.
   */
  totalAmount?: number | null;
  /** The part of `totalAmount` that is still unpaid. */
  amountDue: number;
  currency?: CurrencySchema | null;
  taxName?: string | null;
  paymentStatus?: Coded<PaymentStatusEnum> | null;
  paymentDetails?: { type: Coded<PaymentSessionMethodType>; methodId?: number | null } | null;
  paymentMethodId?: number | null;
  /** Why the payment failed, in words for the user. */
  failureReason?: string | null;
  /**
   * Any field in its `scaMeta` means that the user still has to authenticate the payment.
   */
  scaPendingTransaction?: PaymentTransactionSchema | null;
  isUsingChargingAllowance: boolean;

  isOptimized: boolean;
  smartCharging?: {
    mode?: Coded<SmartChargingModeEnum> | null;
    /**
     * In kWh, while the session's `energy` is in Wh: a target of 10 is reached at 10000 there.
     */
    target_charge?: { min_kwh: number } | null;
  } | null;
  smartChargingSchedule?: ChargingSessionScheduleSchema[] | null;
  optimizedChargingSavings?: number | null;
};

export type SessionChargingPeriodSchema = {
  startedAt: string;
  state?: string | null;
  durationInSeconds: number;
  amount: number;
  /**
   * Can come as text, so convert before adding: "500" + 200 gives "500200", not 700.
   */
  freeEnergyWh?: NumberOrText | null;
  /** Only the last period has it. */
  maxAllowanceWh?: number | null;
};

export type PowerHistorySchema = {
  timestamp: string;
  /** kW */
  value: NumberOrText;
};

/**
 * An entry has no end of its own. With entries at 22:00 and 02:00, the first holds until 02:00.
 */
export type ChargingSessionScheduleSchema = {
  /** The entry is in force from then on. */
  timestamp: string;
  type: Coded<SmartChargingScheduleTypeEnum>;
};

/**
 * The session can be null or absent, so test for both.
 */
export type ActiveSessionResultSchema = { session?: ChargingSessionSchema | null };

export type SessionStartSchema = {
  /** The `id` of the EVSE as a number. */
  evseId: number;
  /** Absent when the balance pays. */
  paymentMethodId?: number;
  /**
   * Nothing ties the other fields to `enabled`: a mode, an amount and a time can each be left out
   * even when it is true.
   */
  smartCharging?: {
    enabled: boolean;
    mode?: SmartChargingModeEnum;
    top_up_kwh?: number;
    /** HH:mm */
    charge_by_time?: string;
  };
};

/**
 * The method is required here, whereas `SessionStartSchema` leaves it out when the balance pays.
 */
export type CreateSessionSchema = { paymentMethodId: number };

export type SessionHistorySchema = {
  session: {
    id: Identifier;
    startedAt: string;
    isPersonal: boolean;
    /** Wh */
    energy: number;
    paymentStatus?: Coded<PaymentStatusEnum> | null;
    amount: number;
    /**
     * Can be text, unlike `amountDue` of `ChargingSessionSchema`. Convert before testing it, as
     * the text "0" is truthy.
     */
    amountDue: NumberOrText;
    currency?: CurrencySchema | null;
  };
  note: string;
};

export type SessionHistoryPaginatedResponseSchema = PaginatedResponseSchema<SessionHistorySchema>;

/**
 * Energy is in kWh here but in Wh in the history: 12500 there is 12.5 here.
 */
export type ProfileSessionStatsResultSchema = {
  energy: { all_kwh: number; personal_kwh: number; public_kwh: number };
  /**
   * Carries only the currency's id, not its record as a session does, and either field can be
   * missing.
   */
  totalCost: { amount?: number | null; currencyId?: Identifier | null };
};

export type CanUseChargingAllowanceResultSchema = { can_use: boolean };

export type CanStartChargingOnChargePointSchema = OpaqueRecord;
export type CanStartChargingOnEvseSchema = OpaqueRecord;
