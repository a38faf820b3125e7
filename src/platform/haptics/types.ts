export interface Haptics {
  /** A tap that the hand feels, where the phone can do that and the user wants it. */
  impact(strength: 'medium' | 'heavy'): void;
}
