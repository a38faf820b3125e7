/** The links on the operator's public host, by what they are for. The group is what they carry. */
export const RegexMatchers = {
  /** The code of a charge point, as its sticker and the operator's pages have it. */
  PublicPrivateCharging: /public\/(?:cs|pc)\/([^?#]+)/,
  Voucher: /public\/v\/(.+)$/,
  UserProfile: /page\/user_profile/,
  PaymentMethods: /page\/payment_methods/,
  TopUpPackages: /page\/top_up_packages(?:\/(.*))?$/,
  Voucher_V2: /page\/redeem_voucher(?:\/(.*))?$/,
  BalanceHistory: /page\/balance_history/,
  ChargingHistory: /page\/charging_history/,
  Settings: /page\/settings/,
  TermsOfService: /page\/terms(?:\/(.*))?$/,
  SessionSummary: /page\/charging_session_summary\/(.+)$/,
  PartnerInvite: /public\/invite\/([-a-z0-9A-Z]+)$/,
  PendingLoginLink: /page\/login-link\/(.+)$/,
  VerifyEmail: /public\/profile\/verify\/email\/.*/,
  ResetPassword: /public\/password\/reset\/([0-9a-f]+)/,
} as const;
