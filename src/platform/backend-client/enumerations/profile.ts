/*
 * Lists the strings for resending a verification, for the demands on profile fields and for limits
 * on charging with an incomplete profile.
 */
import type { ValueOf } from './values';

export const ResendVerifyTypeEnum = {
  Email: 'email',
  Phone: 'phone',
} as const;
export type ResendVerifyTypeEnum = ValueOf<typeof ResendVerifyTypeEnum>;

export const ProfileFieldTypeEnum = {
  Required: 'required',
  Enabled: 'enabled',
  Disabled: 'disabled',
  Verified: 'verified',
} as const;
export type ProfileFieldTypeEnum = ValueOf<typeof ProfileFieldTypeEnum>;

/**
 * `Disabled` turns the limit itself off; it does not stand for disabled charging.
 */
export const LimitChargingWhenProfileIncompleteEnum = {
  Disabled: 'disabled',
  PublicChargingOnly: 'public_charging_only',
  HomeChargingOnly: 'home_charging_only',
  AllCharging: 'all_charging',
} as const;
export type LimitChargingWhenProfileIncompleteEnum = ValueOf<
  typeof LimitChargingWhenProfileIncompleteEnum
>;
