const SMALLEST_TARGET = 44;

/** What a control of this height needs around it to be hit by a finger. */
export const touchSlop = (height: number) => Math.max(0, (SMALLEST_TARGET - height) / 2);
