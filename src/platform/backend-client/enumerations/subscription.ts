/*
 * Lists the strings for subscription kinds, states, allowances and the sessions that post-paid
 * billing adds up, as values and types.
 */
import type { ValueOf } from './values';

export const SubscriptionTypeEnum = {
  PrePaid: 'pre-paid',
  PostPaid: 'post-paid',
} as const;
export type SubscriptionTypeEnum = ValueOf<typeof SubscriptionTypeEnum>;

/**
 * 'cancelled' has two l's here, whereas `ReservationStatus` writes 'canceled', so the two never
 * compare equal.
 */
export const UserSubscriptionStatusEnum = {
  Active: 'active',
  Expired: 'expired',
  Pending: 'pending',
  Cancelled: 'cancelled',
  Suspended: 'suspended',
} as const;
export type UserSubscriptionStatusEnum = ValueOf<typeof UserSubscriptionStatusEnum>;

export const AllowanceTypeEnum = {
  None: 'none',
  Separate: 'separate',
  Combined: 'combined',
} as const;
export type AllowanceTypeEnum = ValueOf<typeof AllowanceTypeEnum>;

export const PostPaidSessionsAccumulationEnum = {
  None: 'none',
  Personal: 'personal',
  PersonalCommercial: 'personal_commercial',
} as const;
export type PostPaidSessionsAccumulationEnum = ValueOf<typeof PostPaidSessionsAccumulationEnum>;
