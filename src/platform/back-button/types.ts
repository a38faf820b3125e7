/**
 * Takes the presses of the phone's back button, so that the navigator doesn't get them. The last
 * taker is asked first, and the next one if it answers `false`. The returned function gives the
 * button back.
 */
export type TakeBackButton = (onPress: () => boolean | void) => () => void;

/** The browser's back button in the place of a phone's, whose presses the navigator gets by itself. */
export interface BackSteps {
  /** Asked where nobody takes a press; without a way back it answers `false`, and the app is left. */
  follow: (goBack: () => boolean) => () => void;
  /** The driver has gone on. */
  add: () => void;
}
