/*
 * Lists the strings that describe a charging session: its state, why it stopped or failed, how it
 * is paid and how smart charging runs. Several words recur between lists, so a bare string has
 * meaning only together with the field that it came from.
 */
import type { ValueOf } from './values';

/**
 * Besides 'active' there are states of transition, such as 'starting' and 'stopping', so a session
 * that isn't active need not be over.
 */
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
 * 'timeout' and 'pre_authorization_failed' are stop reasons as well, so the string alone doesn't
 * tell a failure from a stop.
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

/**
 * 'partially_paid' is apart from 'paid', so a test for one leaves out the other.
 */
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
 * 'optimised' is also a value of `PriceTypeEnum`, but 'optimised_dynamic_pricing' is written there
 * with spaces. Comparing a mode with a price type would therefore work for one entry and fail for
 * the other.
 */
export const SmartChargingModeEnum = {
  OptimisedDynamicPricing: 'optimised_dynamic_pricing',
  OptimisedOffPeakDynamicPricing: 'optimised',
} as const;
export type SmartChargingModeEnum = ValueOf<typeof SmartChargingModeEnum>;

/**
 * Hyphens here, where the modes above have underscores.
 */
export const SmartChargingScheduleTypeEnum = {
  Charging: 'charging',
  Waiting: 'waiting',
  BoostStart: 'boost-start',
  SolarCharging: 'solar-charging',
  Stop: 'stop',
} as const;
export type SmartChargingScheduleTypeEnum = ValueOf<typeof SmartChargingScheduleTypeEnum>;
