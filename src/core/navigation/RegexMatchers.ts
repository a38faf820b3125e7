/** The links on the operator's public host, by what they are for. The group is what they carry. */
export const RegexMatchers = {
  /** The code of a charge point, as its sticker and the operator's pages have it. */
  PublicPrivateCharging: /public\/(?:cs|pc)\/([^?#]+)/,
} as const;
