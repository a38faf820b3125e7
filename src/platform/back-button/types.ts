/**
 * Takes the presses of the phone's back button, so that the navigator doesn't get them. The last
 * taker is asked first, and the next one if it answers `false`. The returned function gives the
 * button back.
 */
export type TakeBackButton = (onPress: () => boolean | void) => () => void;
